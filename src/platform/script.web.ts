/** Loads an outside script, once. */
export function loadScript(address: string) {
  // The tag itself is the record, so a second call while it loads adds nothing.
  if (document.querySelector(`script[src="${address}"]`)) return;
  const script = document.createElement('script');
  script.async = true;
  script.src = address;
  document.head.append(script);
}
