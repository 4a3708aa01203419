/*
 * Fills the place of an empty list with words for the open tab, or with a "not found" message when
 * a search left no rows.
 */
import { openTab } from '../../shared/navigation/navigation';
import { Icon } from '../../shared/views/Icon';
import { EmptyList } from '../../shared/views/LoadStates';
import type { FriendTab } from './friendsModel';

/**
 * The Record type makes a new tab without texts a compile error.
 */
const texts: Record<FriendTab, { text: string; hint: string }> = {
  friends: { text: '还没有好友', hint: '去圈子里发现志同道合的食友，一起记录健康饮食' },
  received: { text: '暂无好友请求', hint: '有人向你发送好友申请时，会显示在这里' },
  sent: { text: '没有待处理的申请', hint: '你发起的好友申请会显示在这里，可随时撤销' },
  blocks: { text: '黑名单为空', hint: '被你拉黑的用户会显示在这里，可随时解除' },
};

/**
 * The search is checked first, because a search without hits doesn't mean that there are no
 * friends.
 */
export function NoFriendRows({ tab, searched }: { tab: FriendTab; searched: boolean }) {
  if (searched) return <EmptyList text="未找到好友" hint="换个昵称关键词再试试" />;
  return (
    <EmptyList
      {...texts[tab]}
      action={
        tab === 'friends'
          ? {
              label: '去添加好友',
              spoken: '去圈子添加好友',
              variant: 'primary',
              icon: (color) => <Icon name="user-plus" size={18} color={color} />,
              onPress: () => openTab('CommunityTab'),
            }
          : undefined
      }
    />
  );
}
