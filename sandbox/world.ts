import type { Clock } from './clock';
import type { Point } from './data/places';
import { hash } from './random';
import type { KitchenNews, OpenCart } from './records/carts';
import { Bank } from './records/orders';
import type { Dispatch, Checkout, PaymentOrder, PlacedOrder } from './records/orders';
import type { Comparison, News, Person } from './records/people';
import type { Additions, Comment, CustomDish, Post } from './records/posts';
import type { ServiceCall } from './types/services';

type Numbered =
  | 'person'
  | 'address'
  | 'order'
  | 'review'
  | 'upload'
  | 'search'
  | 'post'
  | 'comment'
  | 'news'
  | 'recommendation'
  | 'note'
  | 'dish';

/** Everything that requests change. A reset replaces it whole. */
export class World {
  readonly people: Person[] = [];
  readonly orders: PlacedOrder[] = [];
  /** By slug. */
  readonly posts = new Map<string, Post>();
  /** By post, once somebody has read them. */
  readonly comments = new Map<Post, Comment[]>();
  /** Numbers of the posts that somebody has scrolled past. */
  readonly seenPosts = new Map<number, Set<number>>();
  /** Curated cards of the feed, by `closingOf`. */
  readonly closedCards = new Set<string>();
  /** Places of the map service that have become restaurants. */
  readonly namedPlaces = new Set<number>();
  /** The comparative game that each person plays, or has played last. */
  readonly comparisons = new Map<number, Comparison>();
  /** Dishes that people have added, by place to eat. */
  readonly customDishes = new Map<number, CustomDish[]>();
  /** By place to eat, once somebody has read them. */
  readonly additions = new Map<number, Additions>();
  /** What people have been told, the latest at the end. */
  readonly news: News[] = [];
  /** Deeds that were paid with tokens, and aren't again. */
  readonly rewarded = new Set<string>();
  readonly carts = new Map<number, OpenCart>();
  /** Where each person last asked to be delivered, by their number; null stands for guests. */
  readonly destinations = new Map<number | null, Point>();
  /** By restaurant. */
  readonly kitchenNews = new Map<number, KitchenNews>();
  /** By the gateway's number. */
  readonly payments = new Map<string, PaymentOrder>();
  readonly bank = new Bank();
  readonly dispatch: Dispatch = { course: null, minutes: 1, sent: 0 };
  readonly checkouts = new Map<string, Checkout>();
  readonly calls: ServiceCall[] = [];
  readonly uploads = new Map<string, Buffer>();
  /** When codes were asked for, by mobile number. */
  readonly codesSent = new Map<string, number[]>();
  /** Values that stand in place of the usual ones of the feature flags. */
  readonly flags = new Map<string, unknown>();
  readonly #counters = new Map<string, number>();

  constructor(
    /** What it began with: see `seeds/`. */
    readonly seed: string,
    readonly clock: Clock,
  ) {}

  nextId(kind: Numbered): number {
    const next = (this.#counters.get(kind) ?? 100) + 1;
    this.#counters.set(kind, next);
    return next;
  }

  /**
   * A person's token doesn't change from run to run: whom the seeds know stays signed in when the sandbox starts
   * again.
   */
  tokenOf(person: Person): string {
    return `sandbox-${person.id}-${hash(`${person.id}/${person.mobile}`).toString(36)}`;
  }

  personWithId(id: number): Person | undefined {
    return this.people.find((person) => person.id === id);
  }

  personByToken(token: string): Person | undefined {
    const id = Number(token.split('-')[1]);
    const person = this.personWithId(id);
    return person && this.tokenOf(person) === token ? person : undefined;
  }
}
