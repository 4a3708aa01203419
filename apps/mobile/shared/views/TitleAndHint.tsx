import { Text } from './Text';

interface TitleAndHintProps {
  /** A card's or a sheet's title is large, a page's larger. */
  size?: 'lg' | 'xl';
  title: string;
  hint?: string;
}

/** A heading and, below it, what one should know about it, laid into the column that they stand in. */
export const TitleAndHint = ({ size = 'lg', title, hint }: TitleAndHintProps) => (
  <>
    <Text size={size} role="heading">
      {title}
    </Text>
    {hint ? (
      <Text size="sm" tone="textSecondary">
        {hint}
      </Text>
    ) : null}
  </>
);
