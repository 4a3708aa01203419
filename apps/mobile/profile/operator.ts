/** Who runs the app and answers for its terms. */
export const OPERATOR = '澄曜禾屿（杭州）科技有限公司';
