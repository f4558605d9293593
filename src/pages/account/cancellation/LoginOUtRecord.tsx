import { useEffect, useState } from 'react';

import { getApplyCancellationList, type CancellationApplication } from '@/api/account';
import { dataOr } from '@/api/endpoint';
import { ListPage } from '@/components/ListPage';
import { LoadingView } from '@/components/LoadingView';
import { useLatest } from '@/utils/latest';

import { ApplicationCard } from './ApplicationCard';

/** What became of the rider's applications to close the account. */
export function LoginOUtRecord() {
  const [applications, setApplications] = useState<CancellationApplication[]>();
  const latest = useLatest();

  useEffect(() => {
    const counts = latest.begin();
    void dataOr(getApplyCancellationList(), []).then((list) => counts() && setApplications(list));
  }, [latest]);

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
