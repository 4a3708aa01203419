import { useEffect, useState } from 'react';
import { emitHomeDashboardRefreshEvent } from '../../shared/dashboard/homeEvents';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import { LoadFailed, Loading } from '../../shared/views/LoadStates';
import { usePull } from '../../shared/views/usePull';
import { useProfileToFill } from './profileQueries';
import { Questionnaire } from './questionnaire/Questionnaire';
import { useReportPages } from './questionnaire/useReportPages';

export default function HealthProfileScreen() {
  const tellFailure = useTellFailure();
  const { data: profile, error, refetch } = useProfileToFill();
  const report = useReportPages();
  const [round, setRound] = useState(0);
  const pull = usePull(async () => {
    const { error } = await refetch();
    if (error) tellFailure('获取健康档案失败', error);
    // Begins anew with what the backend has.
    else setRound((round) => round + 1);
  });
  // Each step is saved, and the home's targets and suggestions rest on them: they follow once at the end.
  useEffect(() => emitHomeDashboardRefreshEvent, []);
  if (!profile) {
    // Without the profile nobody can tell what an answer would change.
    return error ? <LoadFailed title="获取健康档案失败" error={error} onRetry={refetch} /> : <Loading />;
  }
  return <Questionnaire key={round} profile={profile} report={report} pull={pull} />;
}
