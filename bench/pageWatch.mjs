/** Runs in the page before its own scripts, and tells through `globalThis.__measure` what people see. */
export function pageWatch({ ready, patience }) {
  // On screen, not see-through and not covered: a page left behind often stays in the document.
  const seen = (node) => {
    const element = node.parentElement;
    if (!element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return false;
    const range = document.createRange();
    range.selectNodeContents(node);
    const box = range.getBoundingClientRect();
    const [left, right] = [Math.max(box.left, 0), Math.min(box.right, innerWidth)];
    const [top, bottom] = [Math.max(box.top, 0), Math.min(box.bottom, innerHeight)];
    if (left >= right || top >= bottom) return false;
    // A shield against double taps catches them and hides nothing.
    const hit = document.elementsFromPoint((left + right) / 2, (top + bottom) / 2).find(paints);
    return Boolean(hit) && (element.contains(hit) || hit.contains(element));
  };
  const paints = (element) =>
    !element.matches('div:empty') || getComputedStyle(element).backgroundColor !== 'rgba(0, 0, 0, 0)';
  const shows = (text) => {
    if (!document.body) return false;
    const walk = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (walk.nextNode()) {
      const node = walk.currentNode;
      // React splits one sentence over several text nodes.
      if (node.data.trim() && (!text || node.parentElement.textContent.includes(text)) && seen(node))
        return true;
    }
    return false;
  };
  /** Whether a tap on one of these would reach it: something may still lie over a new page. */
  const takesTaps = (selector) =>
    [...document.querySelectorAll(selector)].some((element) => {
      const { left, top, width, height } = element.getBoundingClientRect();
      return element.contains(document.elementFromPoint(left + width / 2, top + height / 2));
    });
  const frame = () => new Promise(requestAnimationFrame);
  const until = async (text, takes) => {
    const end = performance.now() + patience;
    while (!shows(text) || (takes && !takesTaps(takes))) {
      if (performance.now() > end) throw new Error(`no ${text ? `"${text}"` : 'text'} on screen in time`);
      await frame();
    }
    return performance.now();
  };
  const longTasks = [];
  new PerformanceObserver((list) =>
    longTasks.push(...list.getEntries().map((entry) => [entry.startTime, entry.duration])),
  ).observe({ type: 'longtask', buffered: true });

  const room = (element) => element.scrollHeight - element.clientHeight;
  const longestList = () =>
    [...document.querySelectorAll('*')]
      .filter(
        (element) =>
          room(element) > 0 &&
          element.clientHeight > innerHeight / 3 &&
          element.checkVisibility({ visibilityProperty: true }) &&
          (element === document.scrollingElement || /auto|scroll/.test(getComputedStyle(element).overflowY)),
      )
      .sort((a, b) => room(b) - room(a))[0];

  const scroll = async (distance) => {
    const list = longestList();
    const result = { moved: 0, slow: 0, worst: 0, blank: 0 };
    if (!list) return result;
    let last = await frame();
    // 100 px a frame is a hard fling; an endless list gets two seconds to bring more.
    for (let still = 0; result.moved < distance && still < 120;) {
      const before = list.scrollTop;
      list.scrollTop += 100;
      const step = list.scrollTop - before;
      result.moved += step;
      still = step ? 0 : still + 1;
      const now = await frame();
      if (now - last > 50) result.slow += 1;
      result.worst = Math.max(result.worst, now - last);
      // Between rows that are not drawn yet lies only their tall container.
      if (document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.clientHeight > 2 * innerHeight)
        result.blank += 1;
      last = now;
    }
    return result;
  };

  const measure = { longTasks, until, shows, scroll };
  addEventListener('pointerdown', (event) => (measure.down = event.timeStamp), true);
  measure.first = until();
  measure.ready = ready ? until(ready) : measure.first;
  globalThis.__measure = measure;
}
