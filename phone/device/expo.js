// Expo's native modules: `globalThis.expo`, with the classes that native gives it.
(host) => {
  // Keeps a set of listeners for each name, so a function added twice is called once and removed
  // at one go. `emit` calls them at once, in the order they were added; an error in one reaches
  // the emitter and keeps the rest from being called.
  class EventEmitter {
    listeners = {};
    addListener(name, listener) {
      this.listeners[name] ??= new Set();
      this.listeners[name].add(listener);
      return { remove: () => this.removeListener(name, listener) };
    }
    removeListener(name, listener) {
      this.listeners[name]?.delete(listener);
    }
    removeAllListeners(name) {
      delete this.listeners[name];
    }
    emit(name, ...args) {
      for (const listener of this.listeners[name] ?? []) listener(...args);
    }
  }
  class SharedObject extends EventEmitter {
    release() {}
  }

  /** The app's `fetch` is made of these two. */
  class NativeResponse extends SharedObject {
    /**
     * Empty until `start` of the request has resolved; before that, status, address and headers
     * are undefined.
     */
    answer = {};
    get _rawHeaders() {
      return this.answer.headers;
    }
    get status() {
      return this.answer.status;
    }
    get url() {
      return this.answer.url;
    }
    async arrayBuffer() {
      // Copied first, so that the buffer holds just these bytes even if the body is a view into a
      // larger one.
      return Uint8Array.from(this.answer.body).buffer;
    }
    async text() {
      return host.toText(this.answer.body);
    }
  }
  class NativeRequest extends SharedObject {
    constructor(response) {
      super();
      this.response = response;
    }
    /**
     * The response is made before the request and handed to it. It is filled here, and nothing is
     * returned: the caller goes on to read the response it already has.
     */
    async start(url, init, body) {
      this.response.answer = await host.request(url, init, body);
    }
    /**
     * A request that is under way goes on, and still fills its response.
     */
    cancel() {}
  }

  /** Files lie beside everything else that is saved. */
  const { saved: files } = host;
  // Holds only an address; the content lies in `files` under it. Two objects made of the same
  // parts are therefore the same file, and what one writes the other reads.
  class FileSystemFile extends SharedObject {
    constructor(...parts) {
      super();
      this.uri = parts
        .map((part) => part.uri ?? part)
        .join('/')
        .replace(/(?<!:|\/)\/\/+/g, '/');
    }
    get contentUri() {
      return this.uri.replace('file:', 'content:');
    }
    get exists() {
      return files.has(this.uri);
    }
    get name() {
      return this.uri.split('/').pop();
    }
    validatePath() {}
    async bytes() {
      // A file that nobody wrote, such as a picked photo, still gives a few bytes, so that an
      // upload has something to send.
      return files.get(this.uri) ?? Uint8Array.of(255, 216, 255);
    }
    create() {
      files.set(this.uri, new Uint8Array());
    }
    delete() {
      files.delete(this.uri);
    }
    async text() {
      return files.get(this.uri);
    }
    /**
     * Content is kept as it is given, text or bytes, and replaces what was there.
     */
    write(content) {
      files.set(this.uri, content);
    }
  }
  class FileSystemDirectory extends FileSystemFile {
    /**
     * There is no tree, only addresses: what lies in deeper folders is listed as well, and as
     * files.
     */
    listAsRecords() {
      const uris = [...files.keys()].filter((name) => name.startsWith(this.uri));
      return uris.map((uri) => ({ isDirectory: false, uri }));
    }
  }
  class FileSystemUploadTask extends SharedObject {
    /**
     * The file is read whole before the request is made, and goes into the form as one part beside
     * the parameters.
     */
    async start(url, file, { fieldName, httpMethod, mimeType, parameters }) {
      const part = { content: await file.bytes(), field: fieldName, name: file.name, type: mimeType };
      return host.request(url, { method: httpMethod }, host.createForm(parameters, part));
    }
    cancel() {}
  }
  class Unused extends SharedObject {}

  // No answer, or a falsy one, means that the person closed the picker. Otherwise the answer
  // overrides the usual values: `{ width: 300 }` gives a photo 300 wide and 100 high, and `true`
  // gives the usual one.
  const pickPhoto = async (options) => {
    const photo = host.ask('photo', options);
    const asset = { height: 100, mimeType: 'image/jpeg', uri: 'file:///photos/one.jpg', width: 100, ...photo };
    return photo ? { assets: [asset], canceled: false } : { assets: null, canceled: true };
  };
  // Plays both the editor and the finished image: `resize` and `renderAsync` return the same
  // object, so the calls can be chained. The saved picture has the address of the first and
  // measures 100 by 100, whatever size was asked for.
  class Picture extends SharedObject {
    constructor(uri) {
      super();
      this.uri = uri;
    }
    release() {}
    async renderAsync() {
      return this;
    }
    resize() {
      return this;
    }
    async saveAsync() {
      return { height: 100, uri: this.uri, width: 100 };
    }
  }
  // Whether the app may ask again is put to the host only after a refusal, and only a plain `true`
  // counts as yes.
  const toPermission = (granted) => ({
    ...(granted && { android: { accuracy: 'fine' } }),
    canAskAgain: !granted && host.ask('canAskAgain') === true,
    expires: 'never',
    granted,
    status: granted ? 'granted' : 'denied',
  });
  /** Allowed when the person has an answer to give. */
  const permit = (kind) => async () => toPermission(host.ask(kind) !== undefined);
  // Only what needs a real answer stands here. Other members, and modules that aren't named at
  // all, are made up by `complete` when they are read.
  const modules = {
    ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
    ExpoCrypto: { getRandomValues: host.fillRandomly },
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoImageManipulator: { manipulate: (uri) => new Picture(uri) },
    ExpoLocalization: { getLocales: () => [{ languageCode: host.language.slice(0, 2), languageTag: host.language }] },
    ExpoLocation: {
      getCurrentPositionAsync: async () => ({ coords: host.ask('position'), timestamp: host.today() }),
      getForegroundPermissionsAsync: permit('position'),
      requestForegroundPermissionsAsync: permit('position'),
    },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: permit('messages'),
      requestPermissionsAsync: permit('messages'),
    },
    ExpoNotificationsEmitter: {
      clearLastNotificationResponse: () => {
        host.lastTap = null;
      },
      getLastNotificationResponse: () => host.lastTap ?? null,
    },
    ExpoPushTokenManager: {
      // Rejects, so the app goes the way it takes when a device gets no push token.
      getDevicePushTokenAsync: async () => {
        throw new Error('This build has no key for push messages.');
      },
    },
    ExpoVideo: { VideoPlayer: Unused },
    ExpoWebBrowser: {
      // Android has none: the library waits for the link, or for the app to come back.
      openAuthSessionAsync: async (url) => {
        // The host may answer with a promise. The address it gives is the link that leads back
        // into the app; without one, the person gave up.
        const back = await host.ask('visit', url);
        return back ? { type: 'success', url: back } : { type: 'cancel' };
      },
      openBrowserAsync: async (url) => {
        // Android says "opened" at once and leaves the app a moment later, so the caller has its
        // answer before the app goes to the background. Elsewhere the page counts as closed again.
        if (host.platform === 'android') host.setTimeout(() => host.leaveFor(url), 100);
        return { type: host.platform === 'android' ? 'opened' : 'cancel' };
      },
    },
    FileSystem: {
      cacheDirectory: 'file:///cache/',
      documentDirectory: 'file:///documents/',
      FileSystemDirectory,
      FileSystemDownloadTask: Unused,
      FileSystemFile,
      FileSystemUploadTask,
      FileSystemWatcher: Unused,
    },
    PdfViewer: { openAsync: async (uri) => host.log('opened outside', uri) },
    ExponentConstants: { manifest: '{}' },
    ExponentImagePicker: {
      launchCameraAsync: pickPhoto,
      launchImageLibraryAsync: pickPhoto,
      requestCameraPermissionsAsync: permit('photo'),
    },
  };

  const complete = (name) => {
    // Each module has an emitter of its own, so events of the same name in two modules don't mix.
    const module = Object.assign(new EventEmitter(), modules[name]);
    const get = (_, member) => {
      // Known members and symbols are handed out as they are, even if their value is undefined.
      if (member in module || typeof member !== 'string') return module[member];
      // It may be a class, too.
      return function told() {
        host.log('told', `${name}.${member}`);
        // A name that ends in `Async` promises nothing in particular: the promise resolves to
        // undefined. With `new` it must return undefined, as a returned promise would take the
        // place of the new object.
        return new.target || !member.endsWith('Async') ? undefined : Promise.resolve();
      };
    };
    return new Proxy(module, { get });
  };
  // These read as undefined, as if they weren't built in, while any other name yields a module.
  const absent = /^(ExpoCrispSdk|ExpoGo|ExpoUpdates|NativeModulesProxy)$/;
  // A module is made at its first reading and then kept: listeners added through one reading must
  // hear what is emitted through another.
  const made = {};
  const find = (_, name) => {
    if (typeof name !== 'string' || absent.test(name)) return undefined;
    made[name] ??= complete(name);
    return made[name];
  };

  // Expo's packages look for this object when they load, so it has to be in place before them.
  globalThis.expo = {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject,
    SharedRef: SharedObject,
    // Native views are described without events or attributes of their own.
    getViewConfig: () => ({ directEventTypes: {}, validAttributes: {} }),
    modules: new Proxy(made, { get: find }),
    uuidv4: host.randomUUID,
  };
};
