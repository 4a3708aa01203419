/** A browser's own dialog; on a phone `capture` opens the camera instead. For the browser's adapters only. */
export function chooseFiles({ accept, multiple = false, capture = '' }: FileDialog) {
  return new Promise<File[]>((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = accept;
    input.multiple = multiple;
    if (capture) input.capture = capture;
    input.onchange = () => resolve([...(input.files ?? [])]);
    input.oncancel = () => resolve([]);
    input.click();
  });
}

interface FileDialog {
  accept: string;
  multiple?: boolean;
  capture?: string;
}
