/*
 * Builds small PNG and WebP files by hand, part by part, and compares what `leaveOutMetadata`
 * returns byte for byte with a file built from only the parts that should remain. The text in
 * `place` stands for what must not survive, so the last test only has to search for it.
 */
import { crc32 } from 'node:zlib';
import { leaveOutMetadata } from './picture-parts';

type Part = [name: string, content: string];

const latin = (text: string) => Buffer.from(text, 'latin1');
const number = (value: number, write: 'writeUInt32BE' | 'writeUInt32LE') => {
  const bytes = Buffer.alloc(4);
  bytes[write](value);
  return bytes;
};

/**
 * Length, name, content, checksum; the checksum covers name and content but not the length.
 */
const createPng = (...parts: Part[]) =>
  Buffer.concat([
    latin('\x89PNG\r\n\x1a\n'),
    ...parts.flatMap(([name, content]) => [
      number(content.length, 'writeUInt32BE'),
      latin(name + content),
      number(crc32(latin(name + content)), 'writeUInt32BE'),
    ]),
  ]);

/**
 * Content of odd length gets a zero byte that its length field leaves out: `first` is stored as 5
 * but takes 6 bytes.
 */
function createWebp(...parts: Part[]) {
  const content = parts.flatMap(([name, content]) => [
    latin(name),
    number(content.length, 'writeUInt32LE'),
    latin(content + '\0'.repeat(content.length % 2)),
  ]);
  // The file's length counts `WEBP` and all parts, so cleaning has to lower it by what it drops.
  const body = Buffer.concat([latin('WEBP'), ...content]);
  return Buffer.concat([latin('RIFF'), number(body.length, 'writeUInt32LE'), body]);
}

const place = 'in the yard';
/**
 * Orientation 1 means not turned, so the whole part may go.
 */
const upright = `MM\0*\0\0\0\b\0\x01\x01\x12\0\x03\0\0\0\x01\0\x01\0\0\0\0\0\0${place}`;
/** Its place comes before the orientation, as cameras write them. */
const turned = `II*\0\b\0\0\0\x02\0\x25\x88\x04\0\x01\0\0\0\x26\0\0\0\x12\x01\x03\0\x01\0\0\0\x06\0\0\0\0\0\0\0${place}`;
/**
 * What remains of `turned`: the same orientation, 6, as the only entry, now with the high byte
 * first.
 */
const onlyTurned = 'MM\0*\0\0\0\b\0\x01\x01\x12\0\x03\0\0\0\x01\0\x06\0\0\0\0\0\0';

const head: Part = ['IHDR', 'size'];
const moving: Part[] = [head, ['acTL', 'frames'], ['IDAT', 'first'], ['fdAT', 'second'], ['IEND', '']];
const jpeg = latin(`\xff\xd8\xff\xe1${place}`);

/**
 * In the WebP the flags go from 0x1e to 0x12, as the two bits that announce EXIF and XMP are
 * cleared.
 */
const pictures: [what: string, file: Buffer, cleaned: Buffer][] = [
  [
    'a PNG that moves',
    createPng(
      head,
      ['eXIf', upright],
      ['tEXt', place],
      ['zTXt', place],
      ...moving.slice(1, -1),
      ['iTXt', place],
      ['IEND', ''],
    ),
    createPng(...moving),
  ],
  ['a turned PNG', createPng(head, ['eXIf', turned]), createPng(head, ['eXIf', onlyTurned])],
  [
    'a WebP that moves and is see-through',
    createWebp(['VP8X', '\x1e size'], ['ANIM', 'ever'], ['ANMF', 'first'], ['EXIF', turned], ['XMP ', place]),
    createWebp(['VP8X', '\x12 size'], ['ANIM', 'ever'], ['ANMF', 'first']),
  ],
  ['any other file', jpeg, jpeg],
];

test.each(pictures)('%s keeps all but what it tells besides the picture', (_, file, cleaned) => {
  expect(Buffer.concat(leaveOutMetadata(new Uint8Array(file))).toString('latin1')).toBe(cleaned.toString('latin1'));
});

// Cuts each file at every length, so lengths inside it point past its end. The last picture is
// left out because other kinds of file come back whole, place included.
test('a picture that ends too early still goes without its place', () => {
  for (const [, file] of pictures.slice(0, 3)) {
    for (let length = 0; length < file.length; length++) {
      const cleaned = Buffer.concat(leaveOutMetadata(new Uint8Array(file.subarray(0, length))));
      expect(cleaned.includes(place)).toBe(false);
    }
  }
});
