import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { percentOfHeight } from '@/core/tables/windowShare';
import { IconButton } from '@/ui/buttons/IconButton';

import { TermsLinks } from '../TermsLinks';

interface Props {
  /** Hears with every tick whether both boxes are ticked now. */
  onChange: (areGiven: boolean) => void;
  /** Shows a page of the website. */
  onOpen: (url: string) => void;
}

/** The boxes for the age and for the terms, which start unticked. */
export function Consents({ onChange, onOpen }: Props) {
  const [isAdult, setIsAdult] = useState(false);
  const [agrees, setAgrees] = useState(false);
  return (
    <View>
      <Consent
        label={strings.lblAgeConfirmation}
        isGiven={isAdult}
        onPress={() => {
          setIsAdult(!isAdult);
          onChange(!isAdult && agrees);
        }}
      >
        {strings.lblAgeConfirmation}
      </Consent>
      <Consent
        label="I agree with the privacy policy and community guidelines."
        isGiven={agrees}
        onPress={() => {
          setAgrees(!agrees);
          onChange(isAdult && !agrees);
        }}
      >
        I agree with the <TermsLinks onOpen={onOpen} />
      </Consent>
    </View>
  );
}

interface ConsentProps {
  label: string;
  isGiven: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** Only the box answers to a touch: the words beside it may hold links. */
const Consent = ({ label, isGiven, onPress, children }: ConsentProps) => (
  <View style={styles.row}>
    <IconButton
      label={label}
      icon={isGiven ? imageRegistry.imgCheckBox : imageRegistry.uncheck_blackbox}
      size={BOX}
      box={TOUCH}
      accessibilityRole="checkbox"
      aria-checked={isGiven}
      onPress={onPress}
      style={styles.touch}
    />
    <Text style={styles.text}>{children}</Text>
  </View>
);

const BOX = percentOfHeight(2.5);
const TOUCH = Math.max(44, BOX);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: TOUCH },
  // The box stands in line with the fields above, the room to touch reaches past it.
  touch: {
    marginLeft: (BOX - TOUCH) / 2,
    // The ring around the focused box leaves the words free.
    borderRadius: fontRatio(8),
    outlineOffset: (BOX - TOUCH) / 2 + fontRatio(4),
  },
  text: { flex: 1, marginLeft: fontRatio(8) - (TOUCH - BOX) / 2, ...textStyles.body },
});
