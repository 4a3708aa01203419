/**
 * Class names that name an icon in data and tables, each with the code point it has in the font and its
 * drawing. The code points are fixed: texts stored elsewhere may hold the character itself.
 */
export const classes = {
  'icon-nothing': ['F001', 'tray'],
  'icon-search': ['F002', 'magnifying-glass'],
  'icon-foodshop': ['E6BD', 'storefront'],
  'icon-close': ['F003', 'x'],
  'icon-scan': ['F004', 'scan'],
  'icon-comment': ['F005', 'chat-circle'],
  'icon-collection_fill': ['F006', 'star-fill'],
  'icon-collection': ['F007', 'star'],
  'icon-like_fill': ['F008', 'heart-fill'],
  'icon-like': ['F009', 'heart'],
  'icon-tianjiahaoyou': ['F00A', 'user-plus'],
  'icon-left': ['F00B', 'caret-left'],
  'icon-right': ['E683', 'caret-right'],
  'icon-pengyouquan': ['E8B4', 'chats-circle'],
  'icon-kcal': ['F00C', 'flame'],
  'icon-zhongwu': ['F00D', 'sun'],
  'icon-zaoshang': ['F00E', 'sun-horizon'],
  'icon-wanshang': ['F00F', 'moon-stars'],
  'icon-user': ['E7AE', 'user'],
  'icon-weibiaoti1': ['E625', 'chart-bar'],
  'icon-quanzi': ['EE17', 'users-three'],
  'icon-shouye': ['E606', 'house'],
  'icon-edit': ['E7E1', 'pencil-simple'],
  'icon-target': ['E852', 'target'],
  'icon-all': ['E755', 'info'],
  'icon-right-arrow': ['E62F', 'caret-right-bold'],
  'icon-kefulan': ['F010', 'headset'],
  'icon-guoqi1': ['E605', 'hourglass-medium'],
  'icon-dumbbell': ['E70D', 'barbell'],
  'icon-drink': ['E645', 'drop'],
  'icon-meat': ['F011', 'cow'],
  'icon-egg': ['F012', 'egg'],
  'icon-rice': ['F013', 'bowl-food'],
  'icon-weight-scale': ['EB6A', 'weight-scale'],
  'icon-share': ['E86E', 'share-fat'],
  'icon-download': ['E66C', 'download-simple'],
  'icon-wechat': ['F014', 'wechat-logo'],
  'icon-filter-filling': ['F015', 'funnel-fill'],
  'icon-picture': ['F016', 'image'],
  'icon-send': ['F017', 'paper-plane-tilt'],
  'icon-nannv-nv': ['F018', 'gender-female'],
  'icon-nannv-nan': ['F019', 'gender-male'],
  'icon-jiesuo': ['E669', 'lock-simple'],
  'icon-jiazaixiao': ['F01A', 'circle-notch'],
  'icon-shanchu': ['E696', 'trash'],
  'icon-tubiao-zhuzhuangtu': ['EB96', 'chart-bar'],
  'icon-shuben': ['F01B', 'book-open'],
  'icon-zhuzhuangtu': ['F01C', 'chart-bar-horizontal'],
  'icon-jishiben': ['F01D', 'notebook'],
  'icon-a-144-lvye': ['E8DC', 'leaf-fill'],
  'icon-huore': ['F01E', 'fire'],
  'icon-shuijue': ['F01F', 'bed'],
  'icon-yiliaohangyedeICON-': ['F020', 'first-aid-kit'],
  'icon-weidenglu': ['F021', 'user-circle'],
  'icon-tianpingzuo': ['F022', 'scales'],
  'icon-juzhong': ['F023', 'barbell'],
  'icon-zengji': ['E652', 'hand-fist'],
  'icon-shouxieqianming': ['F024', 'signature'],
  'icon-wancan': ['E6E7', 'bowl-steam'],
  'icon-wucan': ['E6E8', 'sun'],
  'icon-lingshi': ['E71F', 'cookie'],
  'icon-zaocan': ['E617', 'sun-horizon'],
  'icon-zaocan1': ['F025', 'coffee'],
  'icon--yuyinshuruzhong': ['F026', 'microphone'],
  'icon-ic_detail': ['F027', 'file-text'],
  'icon-shentinianling': ['E88A', 'heartbeat'],
  'icon-canciguanli': ['E654', 'fork-knife'],
  'icon-duoren': ['E71D', 'users'],
  'icon-pinglun': ['E891', 'chat-circle-dots'],
  'icon-shiwu': ['E631', 'bowl-food'],
  'icon-weibiaoti-_huabanfuben': ['F028', 'squares-four'],
  'icon-good': ['E62C', 'paw-print'],
  'icon-dizhi': ['E6D9', 'graduation-cap'],
  'icon-shangzhang': ['F029', 'trend-up'],
  'icon-danbaizhi': ['E62B', 'fish-simple'],
  'icon-zhifangyouheruhuazhifangzhipin': ['E62A', 'avocado'],
  'icon-tanshui-dabiao': ['E632', 'grains'],
  'icon-shizhong': ['E74F', 'alarm'],
  'icon-paizhao-xianxing': ['E8D1', 'camera'],
  'icon-xingzhuang-wenzi': ['F02A', 'text-t'],
};

/**
 * The names for `Icon`. A name is that of its Phosphor drawing, without "-simple"; where people look for
 * another word, the drawing follows after "=". A drawing of our own lies in drawings/.
 */
export const names = `
  arrow-up arrow-down arrows-out retry=arrow-clockwise
  refresh=arrows-clockwise swap=arrows-left-right
  caret-left caret-right caret-up caret-down caret-left-bold caret-right-bold caret-up-bold caret-down-bold
  plus plus-bold minus-bold close=x close-bold=x-bold check check-bold
  check-circle check-circle-fill close-circle=x-circle close-circle-fill=x-circle-fill
  dots-three-bold dots-three-vertical-bold list squares-four
  info question warning warning-circle prohibit flag lightbulb

  trash pencil=pencil-simple note-pencil save=floppy-disk copy link=link-simple share=share-fat
  send=paper-plane-tilt download=download-simple upload=upload-simple magnifier=magnifying-glass
  funnel funnel-fill sliders=sliders-horizontal

  camera image images=images-square image-plus barcode qr-code scan film-strip
  video=video-camera

  clock history=clock-counter-clockwise alarm hourglass=hourglass-medium calendar=calendar-blank
  sun sun-horizon moon moon-stars

  house chart-bar trend-up target
  user user-plus users users-three sign-in
  bell shield=shield-check lock=lock-simple key phone
  wechat=wechat-logo

  star star-fill heart heart-fill bookmark=bookmark-simple bookmark-fill=bookmark-simple-fill
  chat=chat-circle chat-dots=chat-circle-dots chats=chats-circle gift
  paw=paw-print sparkle smiley smiley-meh cloud-sun cloud-lightning battery-low

  map-pin map=map-trifold crosshair=crosshair-simple storefront graduation-cap globe=globe-simple
  cloud-slash

  fork-knife bowl-food bowl-steam coffee cookie apple egg fish=fish-simple shrimp grains grains-slash
  avocado glass=pint-glass package snowflake leaf leaf-fill plant

  drop pill flame lightning barbell run=person-simple-run walk=footprints armchair briefcase
  heartbeat brain scales weight-scale ruler
  book-open notebook clipboard=clipboard-text database
`;
