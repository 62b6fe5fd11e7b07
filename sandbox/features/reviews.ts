/*
 * Asks for a review of the latest delivered order, stores it, and drafts a feed post from it. All
 * three routes start from deliveredTo, so nobody can review or quote an order that is not theirs
 * or is still on its way. The review is kept on the order itself: once it is there, the app stops
 * asking, a second one is refused, and the draft can be made.
 */
import type { PendingReview, SubmittedReview } from '@/orders/reviewTypes';

import { coverPicture } from '../data/pictures';
import { findRestaurant } from '../data/restaurants';
import { notFound } from '../http/refusal';
import { signedIn } from '../http/session';
import type { Person, PlacedOrder, SentMedia } from '../records';
import { progressOf } from '../rules/orderCourse';
import { linesOf } from '../rules/orders';
import type { Feature } from '../sandbox';
import type { Sent } from '../sent';
import type { PostDraft } from '../types/feed';

interface ReviewForm {
  visit_id?: unknown;
  rating?: string;
  comment?: string;
  media_data?: SentMedia[];
  order_item_reviews?: { item_id: unknown; rating: string | null }[];
}

const RATINGS = ['liked', 'neutral', 'disliked'];
/** Nobody is asked about what they ate the day before yesterday. */
const ASKED_FOR = 24 * 3_600_000;

export const reviews: Feature = async (app, { sandbox }) => {
  // Whether an order has arrived is worked out from the clock at each call. Without a person no
  // order matches. The filter gives a new array, which may be sorted without touching the world's
  // orders.
  const deliveredTo = (person: Person | null): PlacedOrder[] => {
    const { orders, clock } = sandbox.world;
    return orders.filter(
      (order) => order.personId === person?.id && progressOf(order, clock.now).step === 'over',
    );
  };

  app.get(
    '/v1/order_reviews',
    async ({ person }): Promise<{ data: Sent<PendingReview> | null }> => {
      const { now } = sandbox.world.clock;
      const endOf = (order: PlacedOrder) => progressOf(order, now).ends.epoch;
      // Only the latest order counts. Once it is reviewed, an older one without a review is not
      // asked about.
      const [last] = deliveredTo(person).sort((a, b) => endOf(b) - endOf(a));
      // Times are in milliseconds. At exactly 24 hours the app still asks, a millisecond later no
      // more.
      if (!last || last.review || now.epoch - endOf(last) > ASKED_FOR) return { data: null };
      const { id, name, locality } = findRestaurant(last.restaurantId)!;
      return {
        data: {
          id: last.id,
          merchant: { id, name, location: locality.name },
          orders: linesOf(last).map((line) => ({
            item_id: line.id,
            item: { id: line.id, name_to_display: line.name },
          })),
        },
      };
    },
  );

  app.post<{ Body: ReviewForm }>(
    '/v1/order_reviews',
    async (request): Promise<Sent<SubmittedReview>> => {
      const { body } = request;
      const order = deliveredTo(signedIn(request)).find(({ id }) => id === Number(body.visit_id));
      // These refusals are ordinary answers with success: false, not thrown errors, so the message
      // arrives in the body.
      const refuse = (message: string) => ({ success: false, order_review_id: null, message });
      if (!order) return refuse('You can review an order once you have it.');
      if (order.review) return refuse('You have reviewed this order already.');
      const {
        rating,
        comment = '',
        media_data: media = [],
        order_item_reviews: dishes = [],
      } = body;
      if (!rating || !RATINGS.includes(rating)) return refuse('Please tell us how it was.');
      // Drawn only after all checks, so a refused review uses up no number.
      const id = sandbox.world.nextId('review');
      // Neutral and disliked dishes are not kept. The ids become numbers because the draft
      // compares them with the ids of the order's lines.
      const liked = dishes
        .filter((dish) => dish.rating === 'liked')
        .map((dish) => Number(dish.item_id));
      order.review = { id, rating, comment, media, liked };
      return { success: true, order_review_id: id, message: null };
    },
  );

  app.get<{ Params: { id: string } }>(
    '/v1/order_reviews/:id/auto_generated_post',
    async (request): Promise<PostDraft> => {
      // The id in the path is that of the review, not of the order. Orders without a review give
      // undefined here and never match.
      const order = deliveredTo(signedIn(request)).find(
        ({ review }) => review?.id === Number(request.params.id),
      );
      if (!order?.review) throw notFound('This review');
      const { comment, media, liked } = order.review;
      const restaurant = findRestaurant(order.restaurantId)!;
      const { id, name } = restaurant;
      const picture = coverPicture(restaurant);
      // Takes the names from the order's own lines, so a liked id that was not part of the order
      // is passed over.
      const dishes = linesOf(order).filter((line) => liked.includes(line.id));
      // Two liked dishes read "Dal and Naan", three "Dal and Naan and Rice", and none "my order".
      const loved = dishes.map((dish) => dish.name).join(' and ') || 'my order';
      // The mark "<!Restaurant-7>" in the body belongs to the entry "7" under Restaurant in
      // mentions_data, so the two must change together. The outer trim removes the space that an
      // empty comment leaves.
      return {
        merchant_data: { id, name, background_image_url: picture },
        body: `Loved ${loved} from <!Restaurant-${id}>! ${comment.trim()}`.trim(),
        mentions_data: { Restaurant: { [id]: { id, name, image_url: picture } } },
        media_data: media,
      };
    },
  );
};
