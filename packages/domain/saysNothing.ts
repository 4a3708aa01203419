/** "无" typed into a list of illnesses or allergies is no entry of it. */
const NOTHING = /^(?:none|[暂都]?(?:无|没有?)(?:特殊.*|什么.*|了)?|否|不详|未知|健康)$/;

export const saysNothing = (entry: string) => NOTHING.test(entry.trim());
