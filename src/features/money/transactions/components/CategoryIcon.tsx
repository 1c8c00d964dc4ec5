import type { StyleProp, ViewStyle } from 'react-native';
import { useAppSelector } from '@/state/hooks';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import type { SVGName } from '@/ui/icons/SVGName';
import { Bubble } from '@/ui/pictures/Bubble';
import { getCategoryDetails } from '../categoryTables';
import { selectCategory } from '../state/selectors';

/** As large as other avatars, whose module the start of the app does without. */
const AVATAR_SIZE = 40;

type Props = {
  categoryId?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
  /** The circle is small: the picture fills more of it. */
  isSmall?: boolean;
  /** The picture without its circle. */
  disableBubble?: boolean;
};

/** How a category looks, wherever it shows. */
export function CategoryIcon({ categoryId, size = AVATAR_SIZE, style, isSmall, disableBubble }: Props) {
  const category = useAppSelector(state => selectCategory(state, { categoryId }));
  const { svgName, backgroundColor } = getCategoryDetails(category);
  if (disableBubble) return <SVGComponent name={svgName} width={size} height={size} style={style} />;
  return <BubbleCategory {...{ size, backgroundColor, svgName, style, isSmall }} />;
}

type BubbleProps = Pick<Props, 'style' | 'isSmall'> & {
  size: number;
  backgroundColor: string;
  svgName: SVGName;
};

export function BubbleCategory({ size, backgroundColor, svgName, style, isSmall }: BubbleProps) {
  const side = size * (isSmall ? 0.8 : 0.6);
  return (
    <Bubble size={size} color={backgroundColor} style={style}>
      <SVGComponent name={svgName} width={side} height={side} />
    </Bubble>
  );
}
