/*
 * Sends the shared picture of an empty stop to the component's own folder as empty.png.
 */
import { emptyStop } from '../empty';

export const folder = 'src/components/EmptyView';

export const pictures = { empty: emptyStop };
