export async function loadFont(name: string, file: string) {
  document.fonts.add(await new FontFace(name, `url(${file})`).load());
}
