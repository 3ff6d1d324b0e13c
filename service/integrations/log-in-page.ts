/** A vendor's own log-in, which hands the person back with credentials, or with an error. */
export const logInPage = (vendor: string) =>
  new Response(
    `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Log in to ${vendor}</title>
<style>
  body { font: 16px/1.5 system-ui; margin: 48px auto; max-width: 320px; padding: 0 24px; text-align: center }
  button { background: #f2dfd1; border: 0; border-radius: 24px; color: #231a13; cursor: pointer; display: block; font: inherit; height: 48px; margin: 12px 0; width: 100% }
  button:first-of-type { background: #914c00; color: #fff }
</style>
<h1>${vendor}</h1>
<p>Nobody logs in here: choose how it ends.</p>
<button value="credentials=right">Log In</button>
${vendor === 'google' ? '<button value="credentials=incomplete">Log In without the Calendar</button>' : ''}
<button value="credentials=wrong">Log In to a Closed Account</button>
<button value="error=access_denied">Cancel</button>
<script>
  const back = new URLSearchParams(location.search).get('redirect_url')
  for (const button of document.querySelectorAll('button')) button.onclick = () => {
    if (back && !/^(javascript|data):/i.test(back)) location.href = back + (back.includes('?') ? '&' : '?') + button.value
  }
</script>
</html>`,
    { headers: { 'content-type': 'text/html' } },
  );
