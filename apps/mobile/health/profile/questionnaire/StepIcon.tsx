/*
 * Gives the choice cards one way to draw an icon by name, whether it comes from the gender glyphs,
 * the two drawings below or the shared `Icon`.
 */
import Svg, { Path } from 'react-native-svg';
import { Icon, IconfontText, type IconName } from '../../../shared/views/Icon';

/** In the stroke of the icon font, which lacks them; each on 24 by 24. */
const drawings = {
  milk: 'M9.5 2.5h5M10 2.5v4L7.5 10.5V20a1.5 1.5 0 0 0 1.5 1.5h6a1.5 1.5 0 0 0 1.5-1.5v-9.5L14 6.5v-4M7.5 14h9',
  peanut:
    'M13.2 3.7c2.6-1.7 6.2-.8 7.5 1.8 1.3 2.7.3 5.4-1.9 6.7-1.5.9-2.3 1.7-2.9 3.3-1 3.2-3.7 5.5-7 5.1-3.6-.5-6-4-5.2-7.5.6-2.600 2.5-3.7 4.8-4.2 1.8-.4 2.5-1 3-2.4.4-1.2.8-2.2 1.7-2.8ZM16.5 7.5h.01M8.5 13.5h.01M9 17h.01',
};

const genders = { male: 'icon-nannv-nan', female: 'icon-nannv-nv' };

export type StepIconName = IconName | keyof typeof drawings | keyof typeof genders;

interface StepIconProps {
  name: StepIconName;
  size?: number;
  color: string;
}

export function StepIcon({ name, size = 20, color }: StepIconProps) {
  if (name === 'male' || name === 'female') {
    return <IconfontText className={genders[name]} size={size} color={color} />;
  }
  // Past this line `name` can only be a key of `drawings`. A drawing added there must be named
  // here too, or it would go to `Icon`. The stroke scales with the view box: 1.5 on 24 becomes
  // 2.25 at size 36.
  if (name !== 'milk' && name !== 'peanut') return <Icon name={name} size={size} color={color} />;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" aria-hidden>
      <Path
        d={drawings[name]}
        fill="none"
        stroke={color}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
