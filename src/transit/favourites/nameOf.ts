import type { CollectionItem } from '@/api/lineRecords';

/** The server keeps a favourite whose line no longer runs, without its name. */
export const nameOf = ({ objName }: CollectionItem): string => objName || '已取消此线路';
