/** A view as the phone has it. What takes its place later has the same `instance`. */
export interface NativeView {
  name: string;
  props: Record<string, any>;
  children: NativeView[];
  instance: object;
}

type SendEvent = (instance: object, type: string, event: object) => void;
type TellFrame = (x: number, y: number, width: number, height: number, ...onPage: number[]) => void;

const TEXTS = /^(RCT\w*Text|AndroidTextInput)$/;

let sendEvent: SendEvent;
const roots = new Map<number, NativeView[]>();
const known = new WeakSet<object>();

export const send = (view: NativeView, type: string, event: object = {}): void =>
  sendEvent(view.instance, type, event);

/** Nothing is laid out here: a view has the size that it asks for, or else the same as others. */
const sizeOf = ({ props: { width, height } }: NativeView) => ({
  width: typeof width === 'number' ? width : 390,
  height: typeof height === 'number' ? height : 100,
});

/** Tells the last of what it is given. */
export function measure(view: NativeView, ...given: unknown[]): void {
  const { width, height } = sizeOf(view);
  (given.at(-1) as TellFrame)(0, 0, width, height, 0, 0);
}

/** What a phone tells of views that have come. */
function welcome(view: NativeView, isScrolled = false): void {
  if (!known.has(view.instance)) {
    known.add(view.instance);
    // There is always more to scroll: a list that ends asks for its next page.
    const size = isScrolled ? { width: 10_000, height: 10_000 } : sizeOf(view);
    if (view.props.onLayout) send(view, 'topLayout', { layout: { x: 0, y: 0, ...size } });
    if (view.name.endsWith('ModalHostView')) send(view, 'topShow');
    if (/^RNS\w*Screen$/.test(view.name)) send(view, 'topAppear');
  }
  view.children.forEach((child) => welcome(child, view.name.endsWith('ScrollView')));
}

/** React never changes a view: it makes another. */
const change = (
  view: NativeView,
  changes: object | null,
  children = view.children,
): NativeView => ({
  ...view,
  props: { ...view.props, ...changes },
  children,
});

/** What React calls on phones. */
export const viewManager = {
  createNode: (_tag: number, name: string, _root: number, props: object, instance: object) =>
    change({ name, props: {}, children: [], instance }, props),
  cloneNodeWithNewChildren: (view: NativeView) => change(view, {}, []),
  cloneNodeWithNewProps: (view: NativeView, changes: object) => change(view, changes),
  cloneNodeWithNewChildrenAndProps: (view: NativeView, changes: object) =>
    change(view, changes, []),
  appendChild(parent: NativeView, child: NativeView) {
    if (child.name === 'RCTRawText' && !TEXTS.test(parent.name))
      outside.faults.add(`"${child.props.text}" stands outside of a Text`);
    parent.children.push(child);
  },
  createChildSet: (): NativeView[] => [],
  appendChildToSet: (set: NativeView[], child: NativeView) => void set.push(child),
  completeRoot(root: number, set: NativeView[]) {
    roots.set(root, set);
    setTimeout(() => set.forEach((view) => welcome(view)), 0);
  },
  registerEventHandler: (handler: SendEvent) => (sendEvent = handler),
  dispatchCommand(view: NativeView, command: string) {
    if (command === 'focus') send(view, 'topFocus');
    if (command === 'blur') send(view, 'topBlur');
  },
  findShadowNodeByTag_DEPRECATED: () => null,
  unstable_getCurrentEventPriority: () => 32,
};

/** Whether neither eye nor screen reader meets it. */
const isHidden = ({ props }: NativeView): boolean =>
  props.display === 'none' ||
  props.accessibilityElementsHidden === true ||
  props.importantForAccessibility === 'no-hide-descendants' ||
  props.activityState === 0;

/** Of pages that lie on each other, the last one shows, and what it lets through. */
function shownChildren({ name, children }: NativeView): NativeView[] {
  if (name !== 'RNSScreenStack') return children;
  const isSeeThrough = ({ props }: NativeView) => /transparent/i.test(props.stackPresentation);
  const ground = children.findLastIndex((page) => !isSeeThrough(page));
  return children.slice(Math.max(ground, 0));
}

/** All that shows, from the ground up. */
export function shownViews(): NativeView[] {
  const list = (view: NativeView): NativeView[] =>
    isHidden(view) ? [] : [view, ...shownChildren(view).flatMap(list)];
  return [...roots.values()].flat().flatMap(list);
}

/** What a screen reader says of it. */
export function nameOf({ name, props, children }: NativeView): string {
  const own = props.accessibilityLabel ?? props.placeholder ?? props.text;
  const parts = children.map(nameOf).filter(Boolean);
  return own ?? parts.join(TEXTS.test(name) ? '' : ' ');
}
