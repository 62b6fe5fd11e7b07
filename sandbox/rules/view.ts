import type { FastifyRequest } from 'fastify';

import { orderType, point, type Query } from '../http/query';
import type { Sandbox } from '../sandbox';
import type { View } from './restaurants/merchants';

/** The place, way of ordering and person that a request is about. */
export function viewOf(request: FastifyRequest, sandbox: Sandbox): View {
  const query = request.query as Query;
  return {
    point: point(query),
    orderType: orderType(query),
    now: sandbox.world.clock.now,
    person: request.person,
  };
}
