import { EmptyView } from './EmptyView';
import { MyHeader } from './MyHeader';

/** A screen that a link has opened without the record that it is to show. */
export const EmptyPage = ({ title }: { title?: string }) => (
  <>
    <MyHeader title={title} />
    <EmptyView />
  </>
);
