/*
 * Holds the texts of the iPhone permissions against the app's list of languages, `en-GB` aside:
 * neither may have a language that the other lacks.
 */
import { languages as spoken } from '@/assets/locale-data';
import texts from './permission-texts.json';

const languages = Object.keys(spoken).filter((key) => key !== 'en-GB');

test('iPhones ask for each permission in every language of the app', () => {
  const questions = Object.keys(texts.en.ios);
  expect(Object.keys(texts).sort()).toEqual([...languages].sort());
  for (const { ios } of Object.values(texts)) {
    // Arrays are compared in order, so the keys must also follow the English sequence.
    expect(Object.keys(ios)).toEqual(questions);
    // The native project takes them between quotes as they are.
    expect(Object.values(ios).join()).not.toContain('"');
  }
});
