import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSpoken } from '../shared/device/useSpoken';
import { Notice } from '../shared/views/Notice';
import { radius, shadow, spacing } from '../shared/views/theme';
import type { Feedback } from './useFeedback';

/**
 * Lies over the end of the list, so that no row moves away from under the finger. It stays until it is
 * closed or something newer is to be told.
 */
export function FeedbackLine({ feedback, onClose }: { feedback?: Feedback; onClose: () => void }) {
  const insets = useSafeAreaInsets();
  // A warning speaks for itself.
  useSpoken(feedback?.failed ? undefined : feedback?.text);
  return (
    <View role="status" pointerEvents="box-none" style={[styles.place, { bottom: insets.bottom + 12 }]}>
      {feedback ? (
        <View style={styles.paper}>
          <Notice
            warns={feedback.failed}
            icon={feedback.failed ? 'warning-circle' : 'check-circle'}
            text={feedback.text}
            onClose={onClose}
          />
        </View>
      ) : null}
    </View>
  );
}

/** So much a list leaves free below its last row. */
export const feedbackRoom = 76;

const styles = StyleSheet.create({
  place: { position: 'absolute', left: spacing.lg, right: spacing.lg, alignItems: 'center' },
  paper: {
    ...shadow,
    shadowOpacity: 0.14,
    elevation: 4,
    width: '100%',
    maxWidth: 648,
    borderRadius: radius.lg,
  },
});
