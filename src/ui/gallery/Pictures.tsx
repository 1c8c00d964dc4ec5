/*
 * Shows the picture components first and then a catalogue of every name in ImageName, each with
 * its picture fitted into a square.
 */
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { getKeys } from '@/utils/lists';
import { Catalogue } from './Catalogue';
import { PictureComponents } from './PictureComponents';

/**
 * These are the keys of the enum; ImageName[name] below turns each into the value that Image
 * expects.
 */
const names = getKeys(ImageName);

export default function Pictures() {
  return (
    <>
      <PictureComponents />
      <Catalogue
        width={110}
        sheets={() => [
          {
            title: `${names.length} pictures`,
            items: names.map(name => [
              name,
              <Image key={name} name={ImageName[name]} width={96} height={96} resizeMode="contain" />,
            ]),
          },
        ]}
      />
    </>
  );
}
