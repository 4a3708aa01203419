import type { HealthProfileRoutes } from '@velmora/client';
import { startTask } from '../analysis/taskStages';
import { addFocus, removeFocus } from '../body/healthFocuses';
import { changeHealthProfile, profileWithReport } from '../body/healthProfile';
import { reportSubmission } from '../body/healthReports';
import type { Family } from '../server/family';
import { keepPicture } from './uploads';

export const healthProfile: Family<HealthProfileRoutes> = {
  routes: {
    'GET /api/user/health-profile': (_, context) => profileWithReport(context),

    'PUT /api/user/health-profile'({ body }, context) {
      changeHealthProfile(context, body);
      return profileWithReport(context);
    },

    'POST /api/user/health-profile/upload-report-image': keepPicture,

    'POST /api/user/health-profile/submit-report-extraction-task': ({ body }, context) => ({
      taskId: startTask(context, reportSubmission(context, body)).id,
    }),

    'POST /api/user/health-focuses': ({ body }, context) => addFocus(context, body.label),

    'DELETE /api/user/health-focuses/{focusId}': ({ params }, context) =>
      removeFocus(context, params.focusId),
  },
};
