import { useContext, useEffect, useRef, useState } from 'react';
import { settings } from '../../../config/deployment/settings';
import { ScreenScroll } from '../../../frame/SteadyBelow';
import type { HostedFormProps } from './HostedForm';

const FIRST_HEIGHT = 539;

const origin = new URL(settings.hostedFormBaseUrl).origin;

/**
 * A form of the form service in a frame of its own. The form can't see the page around it: it sends
 * commands, such as "setHeight:900:<form id>", and is told where it stands.
 */
export function HostedForm({ formId, title, query, scrolling }: HostedFormProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const screen = useContext(ScreenScroll);
  const [height, setHeight] = useState(FIRST_HEIGHT);

  useEffect(() => {
    const handleIFrameMessage = ({ source, data, origin: sender }: MessageEvent) => {
      const form = frame.current;
      if (!form?.contentWindow || source !== form.contentWindow || typeof data !== 'string') return;
      const [command, value, id] = data.split(':');
      if (Number(id) !== Number(formId)) return;
      const newHeight = command === 'setHeight' ? Number(value) : window.innerHeight;
      if (command === 'setHeight' && newHeight > 0) setHeight(newHeight);
      if (command === 'collapseErrorPage') setHeight((old) => Math.min(old, newHeight));
      if (command === 'scrollIntoView') form.scrollIntoView();
      if (command === 'reloadPage') window.location.reload();
      if (command === 'exitFullscreen') leaveFullScreen();
      if (sender === origin) form.contentWindow.postMessage(describePage(), origin);
    };
    window.addEventListener('message', handleIFrameMessage);
    return () => window.removeEventListener('message', handleIFrameMessage);
  }, [formId]);

  return (
    <iframe
      ref={frame}
      id={`JotFormIFrame-${formId}`}
      title={title}
      src={`${settings.hostedFormBaseUrl}/${formId}?${query}`}
      // Each page of a form begins at its top.
      onLoad={() => screen.current?.scrollTo({ y: 0, animated: false })}
      allow="geolocation; microphone; camera; fullscreen"
      scrolling={scrolling}
      style={{ display: 'block', minWidth: '100%', height, border: 0 }}
    />
  );
}

/** Where the form stands, as the form service expects it. */
function describePage(): string {
  const value = {
    docurl: encodeURIComponent(document.URL),
    referrer: encodeURIComponent(document.referrer),
  };
  return JSON.stringify({ type: 'urls', value });
}

function leaveFullScreen(): void {
  const page = document as Document & { webkitExitFullscreen?: () => void };
  if (page.exitFullscreen) page.exitFullscreen().catch(() => undefined);
  else page.webkitExitFullscreen?.();
}
