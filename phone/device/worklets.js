// The native half of react-native-worklets and react-native-reanimated: a second runtime for the UI thread, and values
// that travel between the two. After Common/cpp/worklets/{SharedItems,NativeModules}. What is missing here throws.
(host, fabric) => {
  // Runs worklets in a second realm and carries values between it and the app's. Each create
  // function turns a value into a reference, an object with nothing but a mark, whose item lies in
  // `items`. Unpacking the item builds the value with the constructors of the runtime that asks.
  // `install` gives each runtime its own proxy, and both share `items`, so a reference made on one
  // side can be read on the other. Handlers registered through the Reanimated proxy are kept here,
  // and `send` runs them in the UI runtime.
  const [RN, UI] = [1, 2];
  const ui = host.createRuntime();
  const runtimes = { [RN]: globalThis, [UI]: ui };
  const nothing = () => undefined;

  /** What a reference stands for: `unpack` makes the value anew in the runtime that asks. */
  const items = new WeakMap();
  const refer = (runtime, item) => {
    // Made with the runtime's own Object, so that it has the prototype that code over there
    // expects.
    const reference = Object.assign(new runtime.Object(), { __serializableRef: true });
    items.set(reference, item);
    return reference;
  };
  // A missing reference stands for undefined, as when a worklet returns nothing. Any other value
  // that was never registered has no item, and unpacking it throws.
  const itemOf = (reference) => (reference === undefined ? { unpack: nothing } : items.get(reference));
  const unpackAll = (entries, runtime) => {
    const record = new runtime.Object();
    for (const [key, item] of entries) record[key] = item.unpack(runtime);
    return record;
  };
  /** Native unpacks some values only once for each runtime. */
  const once = (unpack) => {
    const values = new Map();
    return (runtime) => {
      // Asks `has` rather than looking at the value, so a result of undefined is kept as well.
      // Keeping it also preserves identity: the same reference gives the same function each time.
      if (!values.has(runtime)) values.set(runtime, unpack(runtime));
      return values.get(runtime);
    };
  };

  const schedule = (work) => host.setTimeout(work, 0);
  const runSync = (worklet, runtime) => {
    try {
      // Unpacks the worklet in the UI runtime, calls it there at once, and unpacks the reference
      // that it returns for the caller.
      return itemOf(itemOf(worklet).unpack(ui)()).unpack(runtime);
    } catch (error) {
      // What is thrown there arrives as an error of this runtime.
      throw Object.assign(new runtime.Error(error.message), { stack: error.stack });
    }
  };

  const createProxy = (runtime) => {
    const scalar = (value) => refer(runtime, { unpack: () => value });
    const record = (fields, read = (value) => value) => {
      // The fields are resolved to their items now, so a field replaced later doesn't change what
      // is sent. `read` decides whether the record arrives as it is or goes through the value
      // unpacker, once for each runtime.
      const entries = Object.keys(fields).map((key) => [key, itemOf(fields[key])]);
      return refer(runtime, { unpack: read((to) => unpackAll(entries, to)) });
    };
    const unpacked = (unpack) => once((to) => to.__valueUnpacker(unpack(to)));
    const proxy = {
      createSerializableArray: (array) => {
        const list = Array.from(array, itemOf);
        // `list` stays on the item because scheduleOnUI goes through the worklets one by one.
        return refer(runtime, { list, unpack: (to) => to.Array.from(list, (item) => item.unpack(to)) });
      },
      createSerializableBoolean: scalar,
      createSerializableHostObject: scalar,
      createSerializableInitializer: (fields) => record(fields, unpacked),
      createSerializableLEGACY: (fields) => record(fields, fields.__workletHash ? unpacked : undefined),
      createSerializableNonWorkletFunction: (run, name) => {
        const item = {
          unpack: (to) => {
            if (to === runtime) return run;
            const guard = to.__remoteFunctionUnpacker(name || run.name);
            items.set(guard, item);
            return guard;
          },
        };
        return refer(runtime, item);
      },
      createSerializableNull: () => scalar(null),
      createSerializableNumber: scalar,
      /** A view's node travels as it is. */
      createSerializableObject: (fields, _isRetained, source) =>
        fabric.byTag.has(source?.tag) ? scalar(source) : record(fields),
      createSerializableRegExp: (source, flags) => refer(runtime, { unpack: (to) => new to.RegExp(source, flags) }),
      createSerializableSet: (values) => {
        const list = Array.from(values, itemOf);
        return refer(runtime, { unpack: (to) => new to.Set(list.map((item) => item.unpack(to))) });
      },
      createSerializableString: scalar,
      createSerializableTurboModuleLike: (fields) => record(fields),
      createSerializableUndefined: () => scalar(undefined),
      createSerializableWorklet: (fields) => record(fields, unpacked),
      createShareable: (hostId, ...parts) => {
        // Parts that are objects are taken as references, others are ignored. The second part
        // isn't used.
        const [initial, , atHost, atGuest] = parts.map((part) => (typeof part === 'object' ? itemOf(part) : undefined));
        // The host's side is made only once, so everybody who unpacks it there shares one state.
        const unpackAtHost = once((to) => to.__shareableHostUnpacker(initial.unpack(to), atHost.unpack(to)));
        const item = {
          unpack: (to) =>
            to === runtimes[hostId]
              ? unpackAtHost(to)
              : to.__shareableGuestUnpacker(hostId, refer(to, item), atGuest.unpack(to)),
        };
        return refer(runtime, item);
      },
      getStaticFeatureFlag: () => false,
      getUIRuntimeHolder: () => ({}),
      getUISchedulerHolder: () => ({}),
      loadUnpackers: (...texts) => {
        // Each comes with its place and its source map.
        for (let index = 0; index < texts.length; index += 3) ui.eval(`(${texts[index]}\n)()`);
      },
      runOnRuntimeSyncWithId: (_id, worklet) => runSync(worklet, runtime),
      runOnUISync: (worklet) => runSync(worklet, runtime),
      scheduleOnRN: (run, args) => {
        // Refuses a function that lacks the mark of a remote one before anything is scheduled, so
        // the error reaches the caller.
        if (!run.__remoteFunction) throw new Error('[Worklets] Locally defined function passed to scheduleOnRN.');
        schedule(() => itemOf(run).unpack(globalThis)(...(args ? itemOf(args).unpack(globalThis) : [])));
      },
      scheduleOnUI: (worklets) =>
        schedule(() => {
          // Each worklet has its own guard, so one that throws doesn't keep the rest from running.
          // The microtasks follow after the whole batch.
          for (const item of itemOf(worklets).list) host.guard('UI runtime', () => item.unpack(ui)());
          ui.__callMicrotasks();
        }),
      setDynamicFeatureFlag: nothing,
    };
    return proxy;
  };

  const install = () => {
    Object.assign(globalThis, { __RUNTIME_KIND: RN, __workletsModuleProxy: createProxy(globalThis) });
    const proxy = createProxy(ui);
    // The UI runtime finds these under an underscore: createSerializableNumber becomes
    // _createSerializableNumber.
    for (const [name, create] of Object.entries(proxy)) if (name.startsWith('create')) ui[`_${name}`] = create;
    Object.assign(ui, {
      __DEV__: false,
      __RUNTIME_KIND: UI,
      __RUNTIME_NAME: 'UI',
      __nativeRequestAnimationFrame: (run) => host.setTimeout(() => run(host.now()), 16),
      __workletsModuleProxy: proxy,
      _WORKLET: true,
      _toString: String,
      global: ui,
      performance: { now: host.now },
    });
    return true;
  };

  const eventHandlers = new Map();
  let lastHandler = 0;
  /** An event that the UI runtime takes by itself, as it does those of gestures. */
  const send = (tag, name, event) => {
    // A copy again, as a handler may unregister itself or others while it runs.
    for (const handler of [...eventHandlers.values()]) {
      if (handler.tag !== tag || handler.name !== name) continue;
      // Each handler gets the time and its own copy of the event, made from the UI runtime's
      // Object, so changes by one don't reach the next.
      host.guard(`UI runtime, ${name}`, () =>
        handler.item.unpack(ui)(host.now(), Object.assign(new ui.Object(), event)),
      );
    }
    ui.__callMicrotasks();
  };

  /** Nothing moves, but what animates runs to its end. */
  const installReanimated = () => {
    const told = ['dispatchCommand', 'maybeFlushUIUpdatesQueue', 'notifyAboutEnd', 'notifyAboutProgress'];
    for (const name of [...told, 'setGestureState', 'updateProps']) ui[`_${name}`] = nothing;
    Object.assign(ui, { _getAnimationTimestamp: host.now, _measure: () => null });
    const known = {
      getStaticFeatureFlag: () => false,
      registerEventHandler: (handler, name, tag) => {
        // Ids count up from 1 and aren't used again after a handler is gone.
        eventHandlers.set(++lastHandler, { item: itemOf(handler), name, tag });
        return lastHandler;
      },
      unregisterEventHandler: (id) => eventHandlers.delete(id),
    };
    // Whatever isn't known here can still be called and returns undefined, so the library may tell
    // it anything.
    globalThis.__reanimatedModuleProxy = new Proxy(known, { get: (_, name) => known[name] ?? nothing });
    return true;
  };

  return { install, installReanimated, send };
};
