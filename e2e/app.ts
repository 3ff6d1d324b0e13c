import { join } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { serve } from '../service/node';

export interface App {
  close: () => Promise<void>;
  page: Page;
  /** Types the address and the code that the service sends to it. */
  signIn: (email: string) => Promise<void>;
  url: string;
}

/** The exported web build in a phone-sized browser window, with a service of its own. */
export async function openApp(): Promise<App> {
  const codes = new Map<string, string>();
  const server = await serve(join(process.cwd(), 'dist', 'web'), {
    onMail: ({ code, email }) => codes.set(email, code),
  });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM });
  const page = await browser.newPage({ viewport: { height: 844, width: 390 } });
  await page.goto(server.url);
  return {
    close: async () => {
      await browser.close();
      server.close();
    },
    page,
    signIn: async (email) => {
      await page.getByRole('button', { name: 'Log In' }).click();
      await page.getByRole('textbox', { name: 'Email' }).fill(email);
      await page.getByRole('button', { name: 'Continue' }).click();
      const code = page.getByRole('textbox', { name: 'Confirmation Code' });
      await code.waitFor();
      await code.fill(codes.get(email) ?? '');
    },
    url: server.url,
  };
}
