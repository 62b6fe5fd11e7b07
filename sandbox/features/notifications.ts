import type { Feature } from '../sandbox';

export const notifications: Feature = async (app) => {
  app.get('/v1/notification_histories/unread_count', async ({ person }, reply) =>
    // The body is the bare number.
    reply.type('application/json').send(String(person?.unreadNotifications ?? 0)),
  );
};
