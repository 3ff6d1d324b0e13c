// The native modules of React Native and of its libraries. Questions are answered; what is only told is taken silently.
(host, fabric, worklets) => {
  // Answers the app's calls to native modules and plays drags on its gesture handlers. `get` looks
  // a name up in one table and wraps the entry in a proxy, which logs the calls that the table
  // doesn't know. Questions for the person go through `host.ask`, and most choices come back by a
  // timer, after the app's own call has returned. Saved values live in the host's map, while
  // gestures and the Wi-Fi network live in this closure. `pull` reads the gestures that the app
  // has registered and sends their events through `worklets`.
  const isAndroid = host.platform === 'android';
  const answer = (value) => () => Promise.resolve(value);
  const constants = (values, methods) => ({ getConstants: () => values, ...methods });
  const isOff = (callback) => callback(false);

  const frame = { ...host.size, x: 0, y: 0 };
  // Taken from the size at the start. A later resize reaches the app by the didUpdateDimensions
  // event, not through these constants.
  const window = { ...host.size, fontScale: 1, scale: 3 };
  const { saved } = host;
  const gestures = new Map();

  const animations = {
    getValue: (_node, callback) => callback(0),
    // An animation reports its end on the next timer without any steps between, so whatever waits
    // for `onEnd` goes on.
    startAnimatingNode: (_id, _node, _config, onEnd) => host.setTimeout(() => onEnd({ finished: true }), 0),
  };
  const cropPhoto = async (options) => {
    // Without an answer the picker rejects as cancelled. An empty object picks the pretended
    // picture as it is, and { width: 50 } changes only its width.
    const photo = host.ask('photo', options);
    if (!photo) throw Object.assign(new Error('Cancelled'), { code: 'E_PICKER_CANCELLED' });
    return {
      data: 'AAAA',
      height: 100,
      mime: 'image/jpeg',
      path: 'file:///photos/one.jpg',
      size: 3,
      width: 100,
      ...photo,
    };
  };
  /** Android's own calendar and clock: each leaves the other's half as it was. */
  const createPicker = (kind) => ({
    open: async (options) => {
      const timestamp = host.ask(kind, options);
      // Compared with undefined, since the time stamp 0 is a valid choice. The kind 'date' answers
      // with 'dateSetAction', 'time' with 'timeSetAction'.
      return timestamp === undefined
        ? { action: 'dismissedAction' }
        : { action: `${kind}SetAction`, timestamp, utcOffset: 0 };
    },
  });
  const [datePicker, timePicker] = ['date', 'time'].map(createPicker);
  const links = {
    getInitialURL: answer(host.initialUrl ?? null),
    openURL: (url) => Promise.resolve(host.log('opened outside', url)),
  };

  let network;
  const modules = {
    AccessibilityInfo: {
      isAccessibilityServiceEnabled: isOff,
      isHighTextContrastEnabled: isOff,
      isReduceMotionEnabled: isOff,
      isTouchExplorationEnabled: isOff,
    },
    AccessibilityManager: {
      getCurrentReduceMotionState: isOff,
      getCurrentReduceTransparencyState: isOff,
      getCurrentVoiceOverState: isOff,
    },
    AppState: constants({ initialAppState: 'active' }, { getCurrentAppState: (tell) => tell({ app_state: 'active' }) }),
    Appearance: { getColorScheme: () => 'light' },
    BlobModule: constants({}),
    Clipboard: { getString: answer('') },
    DeviceInfo: constants({ Dimensions: { screen: window, window }, isEdgeToEdge: true }),
    ActionSheetManager: {
      showActionSheetWithOptions: ({ options, title }, onChoice) => {
        // Asked at once but told by a timer, so the app's call returns before `onChoice` runs. The
        // index is the line's place in `options`.
        const index = host.ask('sheet', { lines: options, title });
        host.setTimeout(() => onChoice(index), 0);
      },
      showShareActionSheetWithOptions: ({ message }, _onError, onEnd) => {
        host.log('shared', message);
        // Sharing ends at once and successfully, with the log as its only trace.
        onEnd(true, 'copy');
      },
    },
    AlertManager: {
      alertWithArgs: ({ buttons, message, title }, onAction) => {
        // Each button is an object whose first key is its number and whose value is its label,
        // such as { 1: 'OK' }.
        const labels = buttons.map((button) => Object.values(button)[0]);
        const index = host.ask('alert', { buttons: labels, message, title });
        // The answer is a place in the list, but the app expects the button's own key: place 1 in
        // [{ 0: 'No' }, { 1: 'Yes' }] reports 1. A place without a button reports 0.
        host.setTimeout(() => onAction(Number(Object.keys(buttons[index] ?? { 0: '' })[0])), 0);
      },
    },
    DialogManagerAndroid: constants(
      {
        buttonClicked: 'buttonClicked',
        buttonNegative: -2,
        buttonNeutral: -3,
        buttonPositive: -1,
        dismissed: 'dismissed',
      },
      {
        showAlert: ({ buttonNegative, buttonNeutral, buttonPositive, message, title }, _onError, onAction) => {
          // The order matters: a place in this list less 3 is the button's constant above, so
          // neutral gives -3, negative -2 and positive -1.
          const buttons = [buttonNeutral, buttonNegative, buttonPositive];
          const shown = buttons.filter((label) => label !== undefined);
          // The person chooses among the shown labels, and the label leads back to its place in
          // the full list. With only negative and positive shown, answer 1 is the positive one, at
          // place 2, which gives -1.
          const key = buttons.indexOf(shown[host.ask('alert', { buttons: shown, message, title })]) - 3;
          host.setTimeout(() => onAction('buttonClicked', key), 0);
        },
      },
    ),
    I18nManager: constants({ doLeftAndRightSwapInRTL: true, isRTL: false }),
    ImageLoader: { getSize: answer(isAndroid ? { height: 100, width: 100 } : [100, 100]), queryCache: answer({}) },
    IntentAndroid: links,
    KeyboardController: constants({ keyboardBorderRadius: 0 }, { viewPositionInWindow: answer(frame) }),
    LinkingManager: links,
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    NativeDOMCxx: fabric.measures,
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (run) => host.setTimeout(() => run({ timeRemaining: () => 50 }), 1),
    },
    NativeMicrotasksCxx: { queueMicrotask: (run) => Promise.resolve().then(() => host.guard('microtask', run)) },
    PermissionsAndroid: { checkPermission: answer(false), requestPermission: answer('denied') },
    PlatformConstants: constants({
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
      ...(isAndroid
        ? { Release: '15', Version: 35, uiMode: 'normal' }
        : { interfaceIdiom: 'phone', osVersion: '18.0' }),
    }),
    RNCAsyncStorage: {
      // A key that was never saved comes back as null, but an empty text stays one. The map
      // belongs to the host, so a phone that is started with the same map finds these values
      // again.
      multiGet: (keys, callback) =>
        callback(
          null,
          keys.map((key) => [key, saved.get(key) ?? null]),
        ),
      multiRemove: (keys, callback) => {
        for (const key of keys) saved.delete(key);
        callback();
      },
      multiSet: (pairs, callback) => {
        for (const [key, value] of pairs) saved.set(key, value);
        callback();
      },
    },
    RNCDatePicker: datePicker,
    RNCImageCropPicker: { openCamera: cropPhoto, openPicker: cropPhoto },
    RNCMaterialDatePicker: datePicker,
    RNCMaterialTimePicker: timePicker,
    RNCSafeAreaContext: constants({
      initialWindowMetrics: { frame, insets: { bottom: 24, left: 0, right: 0, top: 24 } },
    }),
    RNCTimePicker: timePicker,
    RNGestureHandlerModule: {
      // The handler must have been created before, because Object.assign throws on undefined.
      // `pull` later sends its events to this view tag.
      attachGestureHandler: (handlerTag, viewTag) => Object.assign(gestures.get(handlerTag), { viewTag }),
      // Creating a handler again under the same tag replaces the record, and with it the view it
      // was attached to.
      createGestureHandler: (name, handlerTag) => gestures.set(handlerTag, { handlerTag, name }),
      dropGestureHandler: (handlerTag) => gestures.delete(handlerTag),
    },
    ReanimatedModule: { installTurboModule: worklets.installReanimated },
    ShareModule: { share: async ({ message }) => host.log('shared', message) ?? { action: 'sharedAction' } },
    SourceCode: constants({ scriptURL: 'file:///bundle.js' }),
    StatusBarManager: constants({ HEIGHT: 24 }, { getHeight: (callback) => callback({ height: 24 }) }),
    ToastAndroid: constants(
      { SHORT: 0 },
      {
        show: (text) => {
          // Throws in the app's own call, so a wrong argument shows up where it is made.
          if (typeof text !== 'string') throw new TypeError('A toast takes nothing but a text.');
          // Logged as 'asked', the kind under which questions to the person are logged too, so
          // that tests can look for a toast's text.
          host.log('asked', `nothing, a toast says "${text}"`);
        },
      },
    ),
    WifiManager: {
      connectToProtectedWifiSSID: async ({ ssid }) => {
        network = ssid;
      },
      // The person then takes what is suggested.
      suggestWifiNetwork: async ([{ ssid }]) => {
        network = ssid;
      },
      // Rejects with a code until one of the two methods above has set a network.
      getCurrentWifiSSID: async () => {
        if (network) return network;
        throw Object.assign(new Error('Not connected'), { code: 'couldNotDetectSSID' });
      },
    },
    WorkletsModule: { installTurboModule: worklets.install },
  };
  /** Libraries look for these and do without them. Expo's own modules are found elsewhere. */
  const absent =
    /^Ex|^Native(IntersectionObserver|MutationObserver|Performance)Cxx|LocalStorage$|SQLiteDBStorage$|^RNEdgeToEdge$/;
  /** What is native of these comes only with their keys, which tests don't have. */
  const vendors = /^(Intercom|NativeRNFB)/;

  const complete = (name, methods = {}) => {
    // Known methods and symbols are read from the table. Any other name gives a function that only
    // logs how many arguments came, except getConstants, which must return an object that callers
    // can read from.
    const get = (_, method) => {
      if (method in methods || typeof method !== 'string') return methods[method];
      return method === 'getConstants'
        ? () => ({})
        : (...args) => host.log('told', `${name}.${method}(${args.length})`);
    };
    return new Proxy(methods, { get });
  };
  const made = {};
  const get = (name) => {
    if (absent.test(name) || vendors.test(name)) return null;
    // Kept, so that the same name gives the same object each time. A name that the table lacks
    // still gets a module, one that only logs.
    made[name] ??= complete(name, modules[name]);
    return made[name];
  };

  const [UNDETERMINED, BEGAN, ACTIVE, END] = [0, 2, 4, 5];
  /** Pulls whatever can be pulled. */
  const pull = (x, y) => {
    // Goes over a copy, since an event may make the app create or drop handlers meanwhile.
    for (const { handlerTag, name, viewTag } of [...gestures.values()]) {
      if (name !== 'PanGestureHandler') continue;
      // `part` is the share of the way already gone. For pull(100, 0), part 0.5 gives translationX
      // 50 and absoluteX 250, while velocityX stays 500 throughout.
      const send = (part, state, oldState) => {
        const place = {
          absoluteX: 200 + part * x,
          absoluteY: 400 + part * y,
          translationX: part * x,
          translationY: part * y,
        };
        const event = { ...place, handlerTag, numberOfPointers: 1, state, velocityX: 5 * x, velocityY: 5 * y };
        // Tested against undefined because UNDETERMINED is 0 and yet a real former state. Without
        // a former state the event is a mere movement.
        if (oldState === undefined) worklets.send(viewTag, 'onGestureHandlerEvent', event);
        else worklets.send(viewTag, 'onGestureHandlerStateChange', { ...event, oldState });
      };
      // A whole drag in the order a handler goes through: it begins, becomes active, moves twice
      // and ends at the full distance.
      send(0, BEGAN, UNDETERMINED);
      send(0.1, ACTIVE, BEGAN);
      send(0.5, ACTIVE);
      send(1, ACTIVE);
      send(1, END, ACTIVE);
    }
  };
  return { get, pull };
};
