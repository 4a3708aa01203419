/*
 * Gives the demo account a history of analyses, built backwards from a diary that already exists.
 * For each photographed meal of recent days, day() makes a finished task dated shortly before the
 * record and links the two. begin() adds the analyses that led to no record, from the list of
 * strays. Both go through analysed(), which adds a task with a planned outcome and finishes it a
 * few seconds later, so the records have to be there before day() runs.
 */
import { addDays } from '@velmora/domain';
import { markSeen } from '../analysis/history';
import type { PlannedOutcome } from '../analysis/plannedOutcome';
import { analysisTasks, noteRecord, type Outcome, type Submission } from '../analysis/storedTasks';
import { addTask, finishTask } from '../analysis/taskStages';
import { dayOf, foodRecords, recordsOfDay } from '../records/foodRecords';
import { mealAt } from '../records/mealTime';
import type { PersonalContext } from '../server/context';
import type { DemoPart } from './demoData';

/**
 * If today is the 20th, the 4th is the first day handled. Its look at the day before brings in the
 * records of the 3rd too.
 */
const DAYS = 16;

/** How the demo account's meals came into its diary, and what never got there. */
export const tasks: DemoPart = {
  name: 'tasks',

  begin({ me }) {
    for (const { hoursAgo, outcome, planned, ...submitted } of strays()) {
      const then = me.at(new Date(me.now.getTime() - hoursAgo * 3_600_000));
      const payload = { ...usual, meal_type: mealAt(then.now), date: then.today() };
      // Task type 'food' is only a default that a stray may override. A stray without a plan
      // fails, while an empty plan counts as one and is passed on as it is.
      const task = analysed(
        then,
        { task_type: 'food', ...submitted, payload },
        planned ?? { outcome: 'failed' },
      );
      // The task has already finished by its plan, so the error and trace of that ending are
      // cleared first. The outcome is spread last so that its status and result win.
      if (outcome)
        me.own(analysisTasks).put({ ...task, error_message: undefined, trace_id: undefined, ...outcome });
    }
    // Today greets nobody with yesterday's news.
    markSeen(me);
  },

  day(day, { me, random }) {
    if (day < addDays(me.today(), -DAYS)) return;
    // Of the day before, what was eaten after the last start.
    for (const record of [addDays(day, -1), day].flatMap((date) => recordsOfDay(me, date))) {
      // Days overlap, as each call also reads the day before. A record that already has its task
      // is skipped here, or it would get a second one.
      if (record.source_task_id || record.entry_type !== 'food_image') continue;
      // One text serves twice, as what the person typed and as what the analysis is planned to
      // find, for example '米饭150克，鸡蛋50克'. That keeps the names and weights of the task in line
      // with the record.
      const foods = record.items.map(({ name, weight }) => `${name}${weight}克`).join('，');
      const inWords = random.chance(0.15);
      const source = inWords
        ? { task_type: 'food_text', text_input: foods }
        : { task_type: 'food', image_url: record.image_path, image_paths: record.image_paths };
      const payload = {
        ...usual,
        meal_type: record.meal_type,
        date: dayOf(record),
        execution_mode: random.pick(['standard', 'standard', 'fast', 'standard_web_search', 'strict']),
      };
      // One minute before the record. The analysis takes 7 seconds, so it is done 53 seconds
      // before the meal is recorded.
      const before = me.at(new Date(Date.parse(record.created_at) - 60_000));
      const { id } = analysed(before, { ...source, payload }, { foods });
      me.own(foodRecords).put({ ...(inWords ? toldInWords(record) : record), source_task_id: id });
      // The record now names its task, and this call tells the task about its record; the link is
      // kept from both sides.
      noteRecord(me, id, record.id);
    }
  },
};

/** Of what somebody only told there is no photo. */
function toldInWords({ items, ...record }: ReturnType<typeof recordsOfDay>[number]) {
  return {
    ...record,
    entry_type: 'food_text',
    image_path: undefined,
    image_paths: undefined,
    items: items.map((item) => ({ ...item, image_path: undefined })),
  };
}

const usual = { execution_mode: 'standard', analysis_engine: 'db_candidates_ai', diet_goal: 'none' };

function analysed(then: PersonalContext, submission: Submission, planned: PlannedOutcome) {
  const task = addTask(then, submission, { planned });
  return finishTask(then.at(new Date(then.now.getTime() + 7000)), task);
}

interface Stray extends Partial<Omit<Submission, 'payload'>> {
  hoursAgo: number;
  planned?: PlannedOutcome;
  /** For what no plan can bring about. */
  outcome?: Outcome;
}

const photo = (name: string) => ({
  image_url: `/pictures/${name}.webp`,
  image_paths: [`/pictures/${name}.webp`],
});
const words = (text: string) => ({ task_type: 'food_text', text_input: text });

/** What was looked at and never recorded. */
const strays = (): Stray[] => [
  { hoursAgo: 1, ...photo('tomato-brisket-rice'), planned: { foods: '番茄牛腩饭，拍黄瓜' } },
  { hoursAgo: 22, ...photo('apple'), planned: { foods: '一个苹果', packaged: '纯牛奶' } },
  { hoursAgo: 5, ...words('半碗草莓，一杯无糖酸奶'), planned: { outcome: 'failed' } },
  { hoursAgo: 27, ...photo('shoe'), planned: { outcome: 'refused' } },
  { hoursAgo: 50, ...photo('mala-xiangguo'), planned: { outcome: 'timed_out' } },
  { hoursAgo: 76, ...words('公司下午茶，记不清了'), outcome: { status: 'cancelled' } },
  {
    hoursAgo: 101,
    ...photo('mountain'),
    outcome: { status: 'done', result: { items: [], description: '照片里没有看到食物。' } },
  },
  {
    hoursAgo: 124,
    ...photo('yogurt'),
    task_type: 'packaged_product_extract',
    planned: {},
  },
  { hoursAgo: 172, ...photo('biscuit'), task_type: 'packaged_product_extract' },
];
