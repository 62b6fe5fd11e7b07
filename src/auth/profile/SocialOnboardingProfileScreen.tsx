/*
 * Shows two tabs over one form at a time, for the profile of whoever is signed in. The page first
 * slides in without a form; a timer then selects the tab that the route asked for, and from there
 * on the person's presses do. A social profile that is still missing is requested on opening and
 * arrives through the store, which `useOwnProfile` reads. The social form sits behind
 * `AwaitProfile` because it starts from that profile, while the billing form needs the account
 * alone.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { colorPalette } from '@/core/tables/colors';
import { fontRatio } from '@/core/tables/fontRatio';
import { fontFamilies } from '@/core/tables/fonts';
import { strings } from '@/core/tables/strings';
import { percentOfWidth } from '@/core/tables/windowShare';
import { NewCommonHeader } from '@/ui/frame/NewCommonHeader';
import { Page } from '@/ui/frame/Page';
import { DashBorder } from '@/ui/widgets/DashBorder';
import { Tabs } from '@/ui/widgets/Tabs';

import { fetchMissingProfile } from '../session';
import { AwaitProfile } from './AwaitProfile';
import { BillingDetailsEdit } from './BillingDetailsEdit';
import { EditOnboardProfile } from './EditOnboardProfile';
import { useOwnProfile } from './ownProfile';

const TABS = [
  { tab: 1, label: strings.lblSocialProfile },
  { tab: 2, label: strings.lblBillingDetails },
];
/** The forms come once the page has slid in. */
const FORM_AFTER_MS = 300;

/** Edits one's own profile: what others see of it, or what orders need. */
export default function SocialOnboardingProfileScreen({
  navigation,
  route,
}: ScreenProps<'SocialOnboardingProfile'>) {
  const { activeTab: asked, isBioUpdate } = route.params ?? {};
  const user = useOwnProfile();
  // 0 belongs to no tab, so neither form is mounted until the timer fires.
  const [activeTab, setActiveTab] = useState(0);

  // Handed over as the effect itself, so it may return nothing but a cleanup function. The empty
  // list runs it once for each mount.
  useEffect(fetchMissingProfile, []);
  useEffect(() => {
    // A missing `activeTab` and 0 both lead to the social profile.
    const timer = setTimeout(() => setActiveTab(asked || 1), FORM_AFTER_MS);
    // Stops the timer when the page is left within the 300 ms or is asked for another tab.
    return () => clearTimeout(timer);
  }, [asked]);

  return (
    <Page>
      <NewCommonHeader title={strings.lblEditProfileLowerCase} backButton={navigation.goBack} />
      <DashBorder styles={styles.line} />
      <Tabs tabs={TABS} selected={activeTab} onSelect={setActiveTab} looks={styles} />
      {/* Only the active form is there: what was typed into the other one is dropped. */}
      {user && activeTab === 1 && (
        <AwaitProfile user={user}>
          <EditOnboardProfile navigation={navigation} profileData={user} isBioFocus={isBioUpdate} />
        </AwaitProfile>
      )}
      {user && activeTab === 2 && <BillingDetailsEdit navigation={navigation} profileData={user} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  line: { marginHorizontal: percentOfWidth(5), marginTop: fontRatio(4) },
  row: {
    flexDirection: 'row',
    marginHorizontal: percentOfWidth(5),
    marginTop: fontRatio(16),
    borderWidth: 1,
    borderColor: colorPalette.eggPlant,
    borderRadius: fontRatio(6),
    overflow: 'hidden',
  },
  tab: {
    flex: 1,
    minHeight: Math.max(44, fontRatio(40)),
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { backgroundColor: colorPalette.eggPlant },
  label: {
    fontFamily: fontFamilies.sofiaBold,
    fontSize: fontRatio(14),
    color: colorPalette.silver,
  },
  selectedLabel: { color: colorPalette.pureWhite },
});
