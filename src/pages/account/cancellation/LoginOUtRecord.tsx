import { useEffect } from 'react';

import { getApplyCancellationList, type CancellationApplication } from '@/api/account';
import { dataOr } from '@/api/endpoint';
import { ListPage } from '@/components/ListPage';
import { LoadingView } from '@/components/LoadingView';
import { useLoaded } from '@/utils/useLoaded';

import { ApplicationCard } from './ApplicationCard';

const loadApplications = (): Promise<CancellationApplication[] | undefined> =>
  dataOr(getApplyCancellationList(), []);

/** What became of the rider's applications to close the account. */
export function LoginOUtRecord() {
  const [applications, load] = useLoaded(loadApplications, undefined);
  useEffect(load, [load]);

  return (
    <ListPage title="申请记录">
      {applications ? (
        applications.map((application) => (
          <ApplicationCard key={application.id} application={application} />
        ))
      ) : (
        <LoadingView />
      )}
    </ListPage>
  );
}
