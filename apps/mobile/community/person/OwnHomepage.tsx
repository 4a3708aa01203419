/*
 * Puts together one's own page: Homepage without a userId, and a head with tools for editing,
 * switching the colour scheme and sharing. The editor lies in the head because it needs the loaded
 * profile. The dialog for deleting the account lies outside, so it can show even when the page has
 * not loaded.
 */
import { useState } from 'react';
import { DeleteAccountDialog } from '../../shared/session/DeleteAccountDialog';
import { useColorScheme } from '../../shared/views/ColorScheme';
import { HeadTool } from './HeadButton';
import { Homepage } from './Homepage';
import { PersonHead } from './PersonHead';
import { ProfileEditor } from './ProfileEditor';
import { ShareTool } from './ShareTool';

interface OwnHomepageProps {
  /**
   * Owned by the parent: the editor asks for true, closing the dialog for false.
   */
  deletingAccount: boolean;
  onDeleteAccount: (wanted: boolean) => void;
}

export function OwnHomepage({ deletingAccount, onDeleteAccount }: OwnHomepageProps) {
  const { isDark, toggleScheme } = useColorScheme();
  const [editing, setEditing] = useState(false);
  // Shared by the tool and the motto, so both open the same editor.
  const edit = () => setEditing(true);
  return (
    <>
      <Homepage
        head={({ profile }) => (
          <>
            <PersonHead
              profile={profile}
              onEditMotto={edit}
              tools={
                <>
                  <HeadTool icon="pencil" label="编辑个人资料" text="编辑资料" onPress={edit} />
                  <HeadTool
                    icon={isDark ? 'sun' : 'moon'}
                    label={isDark ? '切换到浅色模式' : '切换到深色模式'}
                    onPress={toggleScheme}
                  />
                  <ShareTool profile={profile} />
                </>
              }
            />
            <ProfileEditor
              profile={profile}
              visible={editing}
              onClose={() => setEditing(false)}
              onDeleteAccount={() => onDeleteAccount(true)}
            />
          </>
        )}
      />
      <DeleteAccountDialog visible={deletingAccount} onClose={() => onDeleteAccount(false)} />
    </>
  );
}
