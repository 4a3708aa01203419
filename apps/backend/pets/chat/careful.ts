import type { Topic } from './topicOf';

/** Whoever feels something hears when it wants a doctor, and that a ward is in a hospital. */
export function careful(answer: string, topic: Topic) {
  if (topic !== 'complaint' || /医生|医院|急诊/.test(answer)) return answer;
  const named = answer.replace(/去(?=[^，。；、]{1,8}科(?!学))/, '去医院');
  return named === answer ? `${answer}${IF_IT_LASTS}` : named;
}

const IF_IT_LASTS = '不舒服一直不好或者越来越重，就找医生看看。';
