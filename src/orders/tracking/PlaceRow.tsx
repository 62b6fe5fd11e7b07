/*
 * Lays out one row with a name, an optional detail under it and room for buttons at the right, and
 * supplies the round button that fits there. Both parts only draw what they are given: presses go
 * straight to the caller's onPress, and no state is kept.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type ImageRequireSource } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfWidth } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';

interface Props {
  /** Stands before the name. */
  icon?: ReactNode;
  name: string;
  /**
   * An empty string counts as missing, so no empty line takes up the gap under the name.
   */
  detail?: string;
  /** Round signs at the right. */
  children?: ReactNode;
}

/** Somebody or some place on the way of the order, and how to reach them. */
export const PlaceRow = ({ icon, name, detail, children }: Props) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <View style={styles.heading}>
        {icon}
        <Text style={[textStyles.cardTitle, styles.name]}>{name}</Text>
      </View>
      {!!detail && <Text style={textStyles.detail}>{detail}</Text>}
    </View>
    {children}
  </View>
);

export const RoundSign = ({
  icon,
  label,
  onPress,
}: {
  icon: ImageRequireSource;
  label: string;
  onPress: () => unknown;
}) => <IconButton label={label} icon={icon} size={fontRatio(36)} onPress={onPress} />;

/**
 * The texts take all the width that the signs leave, which pushes the signs to the right edge. The
 * name may shrink, so a long one wraps beside its icon instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: percentOfWidth(3) },
  texts: { flex: 1, gap: fontRatio(4) },
  heading: { flexDirection: 'row', alignItems: 'center', gap: fontRatio(8) },
  name: { flexShrink: 1 },
});
