/** A browser's own dialog; on a phone `capture` opens the camera instead. For the browser's adapters only. */
export function chooseFiles({ accept, multiple = false, capture = '' }: FileDialog) {
  // Too long after the last touch the browser opens nothing, and never says so.
  if (navigator.userActivation?.isActive === false) return Promise.resolve([]);
  return new Promise<File[]>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    input.multiple = multiple;
    if (capture) input.capture = capture;
    input.hidden = true;
    const close = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    input.onchange = close;
    input.oncancel = close;
    // Outside the page the browser may throw it away while its dialog is still open.
    document.body.append(input);
    input.click();
  });
}

interface FileDialog {
  accept: string;
  multiple?: boolean;
  capture?: string;
}
