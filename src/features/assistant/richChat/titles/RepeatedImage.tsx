import type { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';

type Props = {
  image: ImageName;
  /** To be filled, in points. */
  height: number;
  imageWidth?: number;
  imageHeight?: number;
};

/** Copies of a picture, one under the other. */
export const RepeatedImage = ({ image, height, imageWidth = 300, imageHeight = 300 }: Props) =>
  Array.from({ length: Math.ceil(height / imageHeight) * 2 }, (_, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the copies differ by nothing else
    <Image key={index} name={image} width={imageWidth} height={imageHeight} />
  ));
