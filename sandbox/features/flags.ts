/*
 * Plays the feature flag service for the app. One function puts together the values, partly
 * constants and partly content drawn from the world, and the route wraps them for the client. They
 * are put together anew on each request, so a change to the world's flags shows in the next
 * answer.
 */
import { posts } from '../data/posts';
import { cuisineList } from '../rules/restaurants/cuisines';
import { findMerchants } from '../rules/restaurants/listing';
import { personHit, postHit } from '../rules/social/hits';
import type { Feature, Sandbox } from '../sandbox';

/** Every flag that the app asks for. A flag that is only on or off has a truth value. */
function flagValues(sandbox: Sandbox): Record<string, unknown> {
  const { world } = sandbox;
  // The flag service knows no places: its lists are those of the largest city.
  const centre = { lat: 19.076, lon: 72.8777 };
  // The person is null because the values are the same for everybody. The time is the world's
  // clock, so the listed restaurants follow sandbox time.
  const view = {
    point: centre,
    orderType: 'delivery',
    now: world.clock.now,
    person: null,
  } as const;
  // The world's flags are spread last and therefore win: an entry for force_login with true
  // replaces the false below, and a name not listed here is added. Moved to the top, they would
  // lose to the defaults.
  return {
    'search-zero-state': {
      cuisines: cuisineList.slice(0, 8),
      restaurants: findMerchants(view).slice(0, 6),
      feeds: posts.slice(0, 3).flatMap(({ slug }) => {
        // The fixed data picks the first three slugs, but the post is read from the world. One
        // that is gone there is skipped without a replacement.
        const post = world.posts.get(slug);
        return post ? [postHit(post, world.clock.now)] : [];
      }),
      people: world.people
        .filter(({ mobile }) => !mobile)
        .slice(0, 5)
        .map(personHit),
    },
    media_category_position: 3,
    'video-menu': false,
    new_select_outlet: true,
    force_login: false,
    show_onboarding: true,
    favourites_onboarding: null,
    social_discovery: true,
    dynamic_category: true,
    uxcam_enabled: false,
    coachmarks: true,
    serviceability_coachmark: true,
    gifting: false,
    category_position: {
      categoriesDynamicPosition: { first_position: 4, position_interval: 12 },
      categoriesDynamicBackground: ['#FCF8D6', '#E9F7EF', '#FDEDEC', '#EAF2FB'],
    },
    'brand-video': null,
    upsells_on_menu: true,
    'home-page': true,
    'referral-copy': {
      'share message':
        'I order from my favourite restaurants on Morsle. Use my code ${referralCode} and get ₹${offerSavings} off your first order!\n',
    },
    referral_on_home: true,
    home_media_category: true,
    in_app_notification_clicked: true,
    ...Object.fromEntries(world.flags),
  };
}

/** Answers in the form that the GrowthBook client reads. */
export const flags: Feature = async (app, { sandbox }) => {
  // The client key is required by the path but never read, so every key gets the same flags. A
  // value such as true goes out as { defaultValue: true }.
  app.get('/api/features/:clientKey', async () => ({
    status: 200,
    features: Object.fromEntries(
      Object.entries(flagValues(sandbox)).map(([name, defaultValue]) => [name, { defaultValue }]),
    ),
    dateUpdated: new Date(sandbox.world.clock.now.epoch).toISOString(),
  }));
};
