// What Hermes 250829098 lacks of the language, compared name by name with Node 20. `URL` and the like come from the app.
(host) => {
  const missing = [
    'Atomics',
    'FinalizationRegistry',
    'SharedArrayBuffer',
    'WebAssembly',
    'Array.prototype.toSorted',
    'RegExp.prototype.compile',
  ];
  for (const path of missing) {
    const names = path.split('.');
    const last = names.pop();
    delete names.reduce((object, name) => object[name], globalThis)[last];
  }
  const typed = Object.getPrototypeOf(Int8Array);
  for (const name of ['toReversed', 'toSorted', 'with']) delete typed.prototype[name];

  // Its typed arrays are made of lists and texts; of a `Set`, and whatever else has no length, they take nothing.
  const { from } = typed;
  typed.from = function (items, ...rest) {
    return from.call(this, 'length' in Object(items) ? items : [], ...rest);
  };

  // Its `matchAll` forgets the names of groups: it copies an expression without them.
  const { [Symbol.matchAll]: matchAll } = RegExp.prototype;
  RegExp.prototype[Symbol.matchAll] = function* (text) {
    for (const match of matchAll.call(this, text)) yield Object.assign(match, { groups: undefined });
  };

  /** The phone's own clock, which can go on faster than ours. */
  const Clock = globalThis.Date;
  globalThis.Date = class extends Clock {
    constructor(...parts) {
      super(...(parts.length > 0 ? parts : [host.today()]));
    }
    static now() {
      return host.today();
    }
  };
};
