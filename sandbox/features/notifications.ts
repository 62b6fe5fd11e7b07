/*
 * Keeps a person's notification history: pages through it, counts what is unread, and marks one or
 * all as read. The records stay in the world's news, and the routes work on the person's share of
 * them. Reading and marking need a signed-in person; the count is also answered without one.
 */
import type { NotificationHistoryItem, NotificationPage } from '@/notifications/types';

import { IndiaTime } from '../clock';
import { pageOf } from '../http/paging';
import type { Query } from '../http/query';
import { notFound } from '../http/refusal';
import { signedIn } from '../http/session';
import type { News, Person } from '../records/people';
import type { Feature, Sandbox } from '../sandbox';
import type { Sent } from '../sent';

/**
 * The array is new but the records in it are the world's own, so setting `isRead` on one of them
 * lasts.
 */
const newsOf = ({ world }: Sandbox, person: Person | null): News[] =>
  world.news.filter(({ personId }) => personId === person?.id);

const toItem = ({ world }: Sandbox, news: News): Sent<NotificationHistoryItem> => {
  // News without a sender goes out under the app's name. A sender who has no display name gets
  // null instead, so the two cases stay apart.
  const by = news.by === null ? undefined : world.personWithId(news.by);
  return {
    id: news.id,
    title: news.title,
    created_at: new IndiaTime(news.at).iso,
    is_read: news.isRead ? 1 : 0,
    is_viewed: news.isRead ? 1 : 0,
    notification_data: {
      notification_type: news.type,
      slug: news.slug,
      notifiable_id: news.aboutId,
      notifiable_body: news.body,
      display_name: by ? by.displayName || null : 'Morsle',
      image_url: by?.imageUrl || null,
    },
  };
};

export const notifications: Feature = async (app, { sandbox }) => {
  app.get<{ Querystring: Query }>(
    '/v1/notification_histories',
    async (request): Promise<Sent<NotificationPage>> => {
      // The world's news is taken to run from old to new, so turning it round puts the latest on
      // page one.
      const latestFirst = newsOf(sandbox, signedIn(request)).toReversed();
      const { items, hasNext } = pageOf(latestFirst, request.query);
      return {
        notifications: items.map((news) => toItem(sandbox, news)),
        has_next_page: hasNext,
      };
    },
  );

  // The type is set by hand because Fastify would send a string as plain text.
  app.get('/v1/notification_histories/unread_count', async ({ person }, reply) => {
    const unread = newsOf(sandbox, person).filter(({ isRead }) => !isRead);
    // The body is the bare number.
    return reply.type('application/json').send(String(unread.length));
  });

  app.patch<{ Body: { id?: unknown } }>('/v1/notification_histories', async (request) => {
    const wanted = Number(request.body.id);
    // The search covers only the person's own news, so the id of somebody else's is not found.
    // Marking a read one again changes nothing.
    const news = newsOf(sandbox, signedIn(request)).find(({ id }) => id === wanted);
    if (!news) throw notFound('This notification');
    news.isRead = true;
    return { id: news.id };
  });

  app.patch('/v1/notification_histories/bulk_update_notifications', async (request) => {
    newsOf(sandbox, signedIn(request)).forEach((news) => (news.isRead = true));
    return { message: 'All are marked as read.' };
  });
};
