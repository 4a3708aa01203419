/*
 * Checks how a finished task becomes a round, and how that round becomes a confirmation request or
 * a new capture. The task helper supplies a food task with a session and three image paths; each
 * test adds only the result and payload it is about.
 */
import type { AnalysisResult, AnalysisTask, RetakeRequirement } from '@velmora/client';
import { usualReference } from '../precision/referenceModel';
import { confirmationRequest, retakeCapture, roundOf } from './roundModel';

/**
 * image_url and the first path differ on purpose: the retakes below expect the plain path, not the
 * signed address.
 */
const task = (result: AnalysisResult, payload: AnalysisTask['payload'] = {}): AnalysisTask => ({
  id: 't1',
  task_type: 'food',
  status: 'done',
  image_url: 'above.jpg?signed=anew',
  image_paths: ['above.jpg', 'aside.jpg', 'more.jpg'],
  payload,
  result: { precision_session_id: 's1', ...result },
});

test('of the first three questions those are asked that say something', () => {
  // The second has no words and is dropped, and the fourth lies beyond the first three. The ids
  // keep the original places, hence question_1 and question_3.
  const questions = [
    { prompt: '多少？', options: ['少', { value: '多', label: '较多' }, { label: '' }] },
    { id: 'empty' },
    { question: '熟的吗？', allow_free_text: false },
    { prompt: '第四题' },
  ];
  const round = roundOf(task({ questions, precision_round_index: 2.7 }));
  // The index 2.7 is cut down to 2, not rounded to 3.
  expect(round.number).toBe(2);
  expect(round.questions).toEqual([
    {
      id: 'question_1',
      prompt: '多少？',
      options: [
        { value: '少', label: '少' },
        { value: '多', label: '较多' },
      ],
      allowFreeText: true,
    },
    { id: 'question_3', prompt: '熟的吗？', options: [], allowFreeText: false },
  ]);

  // Typed text wins over the chosen option and is trimmed; the blank note is left out of the
  // request.
  const answers = {
    chosen: { question_1: '多', question_3: '是' },
    typed: { question_1: ' 200克 ' },
    note: ' ',
  };
  // A diameter of 0 is no measurement and has to come out undefined.
  const form = { ...usualReference, shape: 'circle', diameter: '0' } as const;
  const request = confirmationRequest(round, answers, form, false);
  expect(request.answers).toEqual([
    { question_id: 'question_1', value: '200克' },
    { question_id: 'question_3', value: '是' },
  ]);
  expect(request.additionalContext).toBeUndefined();
  expect(request.reference_object!.dimensions_mm).toEqual({ diameter: undefined });
});

// An empty string marks an angle to be taken again. A requirement of unknown role, or none at all,
// empties both.
test.each<[string, RetakeRequirement[], string | undefined, (string | undefined)[] | undefined]>([
  ['from above', [{ role: 'top_down' }], undefined, ['', 'aside.jpg']],
  ['from the side', [{ role: 'oblique_45' }], undefined, ['above.jpg', '']],
  ['from nobody knows where', [{ role: 'upside down' }], undefined, ['', '']],
  ['without a word', [], undefined, ['', '']],
  ['of a video', [], 'video_keyframes_v1', undefined],
])('a retake %s keeps what was good', (_, retake_requirements, capture_protocol, kept) => {
  const round = roundOf(task({ retake_requirements }, { capture_protocol }));
  expect(retakeCapture(round)).toMatchObject({
    precisionSessionId: 's1',
    precisionCaptureMode: kept ? 'photos' : 'video',
    precisionImageUris: kept,
  });
});
