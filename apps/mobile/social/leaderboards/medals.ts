/** Gold, silver and bronze. */
export const medals = ['#d9a82e', '#8e9db5', '#c68a55'];
