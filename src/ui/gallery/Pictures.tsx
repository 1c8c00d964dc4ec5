import { useState } from 'react';
import { Pressable, StyleSheet, TextInput, View } from 'react-native';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Text } from '@/ui/text/Text';
import { PictureComponents } from './PictureComponents';

const backgrounds = ['#F1F5FF', '#FFFFFF', '#341CFF', '#00005E', '#C9FFE4', '#EED8FE'];
const keys = Object.keys(ImageName) as (keyof typeof ImageName)[];

export default function Pictures() {
  const [background, setBackground] = useState(backgrounds[0]);
  const [search, setSearch] = useState('');
  const ink = background === '#341CFF' || background === '#00005E' ? '#FFFFFF' : '#3A3B3E';
  const found = keys.filter(key => key.includes(search.trim().toUpperCase().replaceAll(' ', '_')));

  return (
    <View style={[styles.page, { backgroundColor: background }]}>
      <PictureComponents />
      <View style={styles.row}>
        {backgrounds.map(colour => (
          <Pressable
            key={colour}
            accessibilityRole="button"
            accessibilityLabel={`Background ${colour}`}
            onPress={() => setBackground(colour)}
            style={[styles.swatch, { backgroundColor: colour }]}
          />
        ))}
      </View>
      <TextInput
        accessibilityLabel="Find a picture"
        placeholder={`Find one of ${keys.length}`}
        placeholderTextColor={ink}
        value={search}
        onChangeText={setSearch}
        style={[styles.search, { color: ink, borderColor: ink }]}
      />
      <View style={styles.row}>
        {found.map(key => (
          <View key={key} style={styles.tile}>
            <Image name={ImageName[key]} width={96} height={96} resizeMode="contain" />
            <Text style={[styles.name, { color: ink }]}>{key.toLowerCase().replaceAll('_', ' ')}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 12, gap: 12, borderRadius: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  swatch: { width: 44, height: 44, borderRadius: 22, borderWidth: 2, borderColor: '#A8A8B5' },
  search: { height: 44, borderWidth: 1, borderRadius: 8, paddingHorizontal: 12 },
  tile: { width: 104, alignItems: 'center', gap: 4 },
  name: { fontSize: 11, textAlign: 'center' },
});
