/*
 * Checks which mode and engine names a task gets from its payload and its result.
 */
import { analysisMode } from './analysisMode';

// Each row has payload, result and expected names. The blank mode shows that any string in the
// payload wins over the result; toString shows that inherited keys don't count.
test.each([
  [
    { execution_mode: 'fast_web_search', analysis_engine: 'ai_then_db_exact' },
    {},
    ['快速联网', '标准库校准'],
  ],
  [{}, { execution_mode: 'strict_separate' }, ['精准分项', '数据库候选']],
  [{ execution_mode: '' }, { execution_mode: 'strict' }, ['普通', 'AI估算']],
  [{ execution_mode: 'strict', analysis_engine: 'legacy_direct' }, {}, ['精准', 'AI估算']],
  [{ execution_mode: 'toString', analysis_engine: 'toString' }, {}, ['普通', 'AI估算']],
])('submitted as %j, answered as %j', (payload, result, names) => {
  const { mode, engine } = analysisMode({ id: 't1', task_type: 'food', status: 'done', payload, result });
  expect([mode, engine]).toEqual(names);
});
