/** A native view. */
interface Drawn {
  type: string;
  props: Record<string, unknown>;
  children: (Drawn | string)[] | null;
}

const labelOf = ({ props }: Drawn): unknown =>
  props.accessibilityLabel || props['aria-label'] || props.alt;

const isPicture = ({ type }: Drawn) => /Image$/.test(type);

/** Whether a screen reader stops at it, or is meant to pass all of it by. */
const isMinded = ({ type, props }: Drawn) =>
  props.accessible || props['aria-hidden'] || (type === 'Image' && props.alt);

function faultsOf(node: Drawn | string, above: Drawn[]): string[] {
  if (node === '页面出错了') return ['the screen broke'];
  if (typeof node === 'string') {
    const isInText = above.some(({ type }) => /Text$|TSpan$/.test(type));
    return isInText || node === '' ? [] : [`"${node}" stands outside a Text`];
  }
  const path = [...above, node];
  if (isPicture(node) && labelOf(node) && !path.some(isMinded)) {
    return [`VoiceOver skips the picture "${labelOf(node)}": it is not accessible`];
  }
  return (node.children ?? []).flatMap((child) => faultsOf(child, path));
}

/** What a browser forgives in a drawn tree, and a phone doesn't. */
export const drawnFaults = (tree: Drawn | Drawn[] | null): string[] =>
  [tree ?? []].flat().flatMap((node) => faultsOf(node, []));
