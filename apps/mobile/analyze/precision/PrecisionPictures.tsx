/*
 * Puts the choice of capture way above the matching capture view, and wires both to the state held
 * in precision.
 */
import { PrecisionVideoCapture } from '../video/PrecisionVideoCapture';
import { AnglesCard } from './AnglesCard';
import { CaptureWayCard } from './CaptureWayCard';
import type { Precision } from './usePrecisionCapture';

interface PrecisionPicturesProps {
  precision: Precision;
  /** The angles that an earlier round wants again; missing outside a session. */
  askedFor?: string[];
}

/**
 * The choice is locked while video.work is set. That matters because changeWay switches the view
 * below and empties both angles.
 */
export const PrecisionPictures = ({ precision, askedFor }: PrecisionPicturesProps) => (
  <>
    <CaptureWayCard
      way={precision.way}
      disabled={Boolean(precision.video.work)}
      onChange={precision.changeWay}
    />
    {precision.way === 'video' ? (
      <PrecisionVideoCapture capture={precision.video} />
    ) : (
      <AnglesCard
        photos={precision.photos}
        askedFor={askedFor}
        onPick={precision.pickAngle}
        onRemove={precision.removeAngle}
      />
    )}
  </>
);
