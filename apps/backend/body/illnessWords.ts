const oneOf = (lines: string[]) => lines.flatMap((line) => line.split(' ')).join('|');

/** Ask nothing of what one eats, or what everybody had better eat anyway. Longer ones come first. */
export const PLAIN_ILLS = new RegExp(
  oneOf([
    '(?:颈椎?|腰椎?|肩膀?|膝盖?|脚|腿)(?:[疼痛酸]|不好|扭伤) 颈椎病? 腰椎(?:病|间盘突出)? 腰肌劳损 肩周炎',
    '(?:膝盖?|半月板|阑尾|眼睛?|疝气|扁桃体|智齿|痔疮)[^，]{0,4}(?:手术|伤)后?',
    '(?:乳腺|乳房|肺部?)[^，]{0,2}(?:结节|增生) 前列腺增生 (?:子宫)?肌瘤 囊肿 息肉',
    '(?:过敏性)?鼻炎 咽炎 哮喘 近视 散光 痘 脱发 脚气 湿疹 荨麻疹 过敏体质',
    '痔疮 便秘 静脉曲张 失眠 焦虑 骨质疏松',
    '痛经 更年期 多囊(?:卵巢)?(?:综合征)? 避孕药 备孕',
  ]),
  'g',
);

/** A wide net: who is ill in a way that no rule knows had better ask a doctor once too often. */
export const SOUNDS_ILL = new RegExp(
  oneOf([
    '病 炎 癌 瘤 症 结[石节] 溃疡 障碍 失常 衰竭 异常 骨折 贫血 地贫 三阳 早搏 紫癜 痴呆 梗 瘫 中风 癫痫 抑郁 风湿 脊柱 狼疮 帕金森 阿尔茨 贲门 弛缓 硬化 狭窄 关闭不全 综合征 恢复期 夹层 肌无力 血友 格林巴利 渐冻',
    '[疼痛晕肿血泻麻咳喘颤] 心慌 吞咽 不舒服 不知道?为什么 找不到原因 第[\\d一二三四五六七八九十]+天',
    '[肝胆脾胰肺肾肠脑] 胃 心[脏律率] (?<!备)孕',
    '手术 切除 移植 支架 搭桥 起搏 造口 鼻饲 透析 治疗 化验 医院 住院',
    '阳性 偏[高低] 超标 转氨酶 甘油三酯 胆固醇 尿酸 血[糖脂压]',
    '(?<!山)药 激素 抗凝 华法 [匹西]林 沙班 格雷 泼尼松 西汀 唑仑 单抗 鲁肽 康唑 异维',
  ]),
);

/** Doctors write HIV, LDL and COPD. */
export const MEDICAL_LETTERS = /(?<![A-Za-z])(?!BMI|HIIT|APP|IT|HR|VIP|PPT)[A-Z]{2,}|hiv/;
