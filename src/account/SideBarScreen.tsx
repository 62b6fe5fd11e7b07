/*
 * Draws the account menu in four titled groups and sends each press on to a screen, the support
 * chat or the log-out. The store and the unread hook feed what is shown, so the menu redraws when
 * they change. Whether somebody is signed in is not kept here: `openAccount` asks for it at the
 * press, for editing the profile and deleting the account. The other entries that lead to a screen
 * navigate at once.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { ScreenProps } from '@/core/navigation/screens';
import { askToSignIn } from '@/core/session/askToSignIn';
import { isUserSessionActive } from '@/core/session/tokenStorage';
import { useUnreadCount } from '@/core/session/useUnreadCount';
import { useAppSelector } from '@/core/store/hooks';
import { fontRatio } from '@/core/tables/fontRatio';
import { imageRegistry } from '@/core/tables/images';
import { strings } from '@/core/tables/strings';
import { textStyles } from '@/core/tables/textStyles';
import { appVersion } from '@/platform/device';
import { ReferralCard } from '@/rewards/ReferralCard';
import { TokensBadge } from '@/rewards/TokensBadge';
import { Badge } from '@/ui/frame/Badge';
import { ScreenContainer } from '@/ui/frame/ScreenContainer';

import { contactSupport } from './contactSupport';
import { handleLogoutAction } from './handleLogoutAction';
import { SidebarMenu } from './parts/SidebarMenu';
import { SidebarMenuContainer } from './parts/SidebarMenuContainer';

/** The account menu. */
export default function SideBarScreen({ navigation }: ScreenProps<'SideBar'>) {
  // When the store holds no address, the FAQs entry passes an empty string, so the web view's
  // `url` is a string either way.
  const faqPage = useAppSelector(({ cartReducer }) => cartReducer.staticUrl.faq_page);
  const unread = useUnreadCount();
  // Selects a yes or no instead of the number, so the screen redraws when the answer flips and not
  // with each token: going from 0 to 5 redraws it, going from 5 to 8 doesn't. With 0 the tokens
  // entry leads to `TokenEconomy`, with 5 to `Tokens`.
  const hasEarned = useAppSelector(({ tokenReducer }) => tokenReducer.tokensEarned > 0);

  /** Guests have no account yet. */
  const openAccount = async (route: 'SocialOnboardingProfile' | 'DeleteAccount') => {
    // Asked anew at each press, because the session can end while the menu stays mounted.
    const isSignedIn = await isUserSessionActive();
    // The answer takes a moment, in which the person may have left the menu. Without this check a
    // late answer would pull them away from where they are by then.
    if (!navigation.isFocused()) return;
    // A guest is handed to `askToSignIn` without the route that was wanted, so that choice isn't
    // passed on.
    if (isSignedIn) navigation.navigate(route);
    else askToSignIn(navigation);
  };

  // The version stands inside the scroll view and so moves with the entries. The tests find
  // entries by their accessible names, such as "Log out": a new label needs a change there too.
  return (
    <ScreenContainer withHeaderShadow title="Account details" withPadding={false}>
      <ScrollView showsVerticalScrollIndicator={false}>
        <SidebarMenuContainer title={strings.lblFood}>
          <SidebarMenu
            label={strings.lblOrderHistory}
            leftImage={imageRegistry.orderHistory}
            onPress={() => navigation.navigate('OrderHistory')}
          />
          <SidebarMenu
            label={strings.lblSavedAddress}
            leftImage={imageRegistry.savedAddress}
            onPress={() => navigation.navigate('SavedAddresses')}
          />
          <SidebarMenu
            label="FAQs"
            leftImage={imageRegistry.faqMenu}
            onPress={() => navigation.navigate('MyWebView', { url: faqPage ?? '' })}
          />
          <SidebarMenu
            label="Support"
            leftImage={imageRegistry.supportIcon}
            onPress={() => contactSupport('Side Menu')}
          />
        </SidebarMenuContainer>
        <SidebarMenuContainer title={strings.lblFeed}>
          <SidebarMenu
            label={strings.lblFeedGuidelines}
            leftImage={imageRegistry.articalIco}
            onPress={() =>
              navigation.navigate('MyWebView', { url: strings.community_guidelines_url })
            }
          />
        </SidebarMenuContainer>
        <SidebarMenuContainer title={strings.lblReferral}>
          <View style={styles.referrals}>
            <ReferralCard source="Settings" />
          </View>
        </SidebarMenuContainer>
        <SidebarMenuContainer title={strings.lblAccount}>
          <SidebarMenu
            label={strings.lblTokens}
            leftImage={imageRegistry.tokenIcon}
            renderBadge={<TokensBadge />}
            onPress={() => navigation.navigate(hasEarned ? 'Tokens' : 'TokenEconomy')}
          />
          <SidebarMenu
            label={strings.lblNotifications}
            leftImage={imageRegistry.notificationBellIco}
            renderBadge={<Badge showCount count={unread} />}
            onPress={() => navigation.navigate('NotificationScreen')}
          />
          <SidebarMenu
            label={strings.lblEditProfileLowerCase}
            leftImage={imageRegistry.editPostProfile}
            onPress={() => void openAccount('SocialOnboardingProfile')}
          />
          <SidebarMenu
            label="Log out"
            leftImage={imageRegistry.logoutIco}
            onPress={handleLogoutAction}
          />
          <SidebarMenu
            label={strings.lblDeleteAccount}
            leftImage={imageRegistry.imgDelete}
            onPress={() => void openAccount('DeleteAccount')}
          />
        </SidebarMenuContainer>
        <Text style={styles.version}>App version {appVersion}</Text>
      </ScrollView>
    </ScreenContainer>
  );
}

/**
 * The sizes are worked out once, when the module loads. In `version` the shared text style comes
 * first, so that the padding and alignment after it win over its own.
 */
const styles = StyleSheet.create({
  referrals: { paddingTop: fontRatio(10), paddingBottom: fontRatio(16) },
  version: { ...textStyles.detail, paddingVertical: fontRatio(16), textAlign: 'center' },
});
