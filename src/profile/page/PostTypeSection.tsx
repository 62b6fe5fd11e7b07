import { StyleSheet, Text, View } from 'react-native';

import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { memo } from '@/platform/memo';
import { Press } from '@/ui/buttons/Press';

import { POST_TYPE_OPTIONS } from '../postTables';
import type { ProfileTab } from '../types';

interface Props {
  selectedPostType: ProfileTab;
  onChange: (tab: ProfileTab) => void;
}

/** Switches between what somebody has asked, posted and commented. */
export const PostTypeSection = memo(function PostTypeSection({
  selectedPostType,
  onChange,
}: Props) {
  return (
    <View accessibilityRole="tablist" style={styles.row}>
      {POST_TYPE_OPTIONS.map(({ id, name }) => {
        const isOn = id === selectedPostType;
        return (
          <Press
            key={id}
            accessibilityRole="tab"
            aria-selected={isOn}
            hitSlop={4}
            onPress={() => {
              if (!isOn) onChange(id);
            }}
            style={[styles.tab, isOn && styles.on]}
          >
            <Text selectable={false} style={[styles.label, isOn && styles.onLabel]}>
              {name}
            </Text>
          </Press>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'center',
    padding: 2,
    borderWidth: 1,
    borderColor: colorPalette.newLightGrey,
    borderRadius: fontRatio(8),
  },
  tab: {
    width: percentOfWidth(29),
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: fontRatio(6),
  },
  on: { backgroundColor: colorPalette.eggPlant },
  label: { ...textStyles.strongBody, color: colorPalette.slate },
  onLabel: { color: colorPalette.pureWhite },
});
