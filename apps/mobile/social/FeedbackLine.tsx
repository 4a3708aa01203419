import { useEffect } from 'react';
import { AccessibilityInfo, Platform, StyleSheet, View } from 'react-native';
import { Notice } from '../shared/Notice';
import { spacing } from '../shared/theme';
import type { Feedback } from './useFeedback';

/** Stays above the list until it is closed or something newer is to be told. */
export function FeedbackLine({ feedback, onClose }: { feedback?: Feedback; onClose: () => void }) {
  useEffect(() => {
    // Others read out what changes in a live region.
    if (feedback && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(feedback.text);
  }, [feedback]);
  return (
    <View aria-live="polite" style={feedback && styles.line}>
      {feedback ? (
        <Notice
          warns={feedback.failed}
          icon={feedback.failed ? 'warning-circle' : 'check-circle'}
          text={feedback.text}
          onClose={onClose}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ line: { paddingHorizontal: spacing.lg, paddingVertical: spacing.sm } });
