// Loaded into programs that would go on for nobody: a kill may leave whoever started them no time to end them.
const parent = process.ppid;
setInterval(() => {
  if (process.ppid !== parent) process.kill(process.pid, 'SIGTERM');
}, 1000).unref();
