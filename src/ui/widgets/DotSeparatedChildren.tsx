/*
 * Lays its children out in a wrapping row and puts a DotSeparator before each one but the first.
 */
import { Children, Fragment, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { DotSeparator } from './DotSeparator';

interface Props {
  children: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
}

/** A row of items with a dot between neighbours. Absent items leave no dot behind. */
export function DotSeparatedChildren({ children, containerStyle, fontStyle }: Props) {
  // toArray drops null, undefined and booleans, so [A, false, B] gives A • B. A component that
  // renders nothing still counts as an item, and a fragment counts as one.
  return (
    <View style={[styles.row, containerStyle]}>
      {Children.toArray(children).map((child, position) => (
        <Fragment key={position}>
          {position > 0 && <DotSeparator fontStyle={fontStyle} />}
          {child}
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
