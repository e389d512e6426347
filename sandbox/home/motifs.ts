/**
 * SVG drawings of 100 by 100. Letters stand for colours: "m" for the main colour, "d" for a darker and "l"
 * for a lighter one, "a" for the accent, and "w" for the colour behind the drawing.
 */
export const motifs = {
  antena: `
    <path d="M14 42a52 52 0 0 1 72 0M27 57a34 34 0 0 1 46 0" fill="none" stroke="m" stroke-width="9" stroke-linecap="round"/>
    <path d="M39 71a17 17 0 0 1 22 0" fill="none" stroke="a" stroke-width="9" stroke-linecap="round"/>
    <circle cx="50" cy="84" r="7" fill="a"/>`,
  audifonos: `
    <path d="M16 62V50a34 34 0 0 1 68 0v12" fill="none" stroke="d" stroke-width="9" stroke-linecap="round"/>
    <rect x="8" y="52" width="22" height="36" rx="10" fill="m"/><rect x="70" y="52" width="22" height="36" rx="10" fill="m"/>
    <rect x="24" y="56" width="8" height="28" rx="4" fill="a"/><rect x="68" y="56" width="8" height="28" rx="4" fill="a"/>`,
  autobus: `
    <rect x="14" y="16" width="72" height="62" rx="12" fill="m"/><rect x="22" y="28" width="56" height="24" rx="5" fill="w"/>
    <path d="M50 28v24" stroke="m" stroke-width="5"/><circle cx="29" cy="65" r="5" fill="a"/><circle cx="71" cy="65" r="5" fill="a"/>
    <rect x="22" y="76" width="14" height="12" rx="4" fill="d"/><rect x="64" y="76" width="14" height="12" rx="4" fill="d"/>`,
  avion: `
    <path d="M90 12c-5-5-14-2-19 3L56 30 18 20l-8 8 31 17-15 16-13-2-6 6 17 10 10 17 6-6-2-13 16-15 17 31 8-8-10-38 15-15c5-5 11-11 6-16z" fill="m"/>
    <path d="M84 16c-4-1-7 1-10 4L58 36" fill="none" stroke="a" stroke-width="5" stroke-linecap="round"/>`,
  balon: `
    <circle cx="50" cy="50" r="38" fill="m"/><path d="M50 33l17 12-6 20H39l-6-20z" fill="w"/>
    <path d="M50 33V12M67 45l19-7M61 65l11 17M39 65L28 82M33 45l-19-7" stroke="w" stroke-width="5"/>`,
  bici: `
    <circle cx="24" cy="64" r="18" fill="none" stroke="d" stroke-width="7"/><circle cx="76" cy="64" r="18" fill="none" stroke="d" stroke-width="7"/>
    <path d="M24 64l16-30h28l8 30M40 34l13 30H24M53 64l15-30M33 26h14M64 24h12" fill="none" stroke="m" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>
    <circle cx="53" cy="64" r="6" fill="a"/>`,
  birrete: `
    <path d="M24 46v22c8 11 44 11 52 0V46L50 58z" fill="d"/><path d="M50 18L4 40l46 22 46-22z" fill="m"/>
    <path d="M50 40l32 8v22" fill="none" stroke="a" stroke-width="5" stroke-linecap="round"/><circle cx="82" cy="74" r="6" fill="a"/>`,
  bolsa: `
    <path d="M34 38V28a16 16 0 0 1 32 0v10" fill="none" stroke="d" stroke-width="7" stroke-linecap="round"/>
    <path d="M18 34h64l6 50a8 8 0 0 1-8 8H20a8 8 0 0 1-8-8z" fill="m"/><path d="M34 50a16 16 0 0 0 32 0" fill="none" stroke="a" stroke-width="7" stroke-linecap="round"/>`,
  camara: `
    <path d="M34 24l6-10h20l6 10h16a10 10 0 0 1 10 10v38a10 10 0 0 1-10 10H18A10 10 0 0 1 8 72V34a10 10 0 0 1 10-10z" fill="m"/>
    <circle cx="50" cy="53" r="20" fill="w"/><circle cx="50" cy="53" r="12" fill="d"/><circle cx="45" cy="48" r="4" fill="w"/><circle cx="80" cy="37" r="4" fill="a"/>`,
  canasta: `
    <path d="M30 42l14-28M70 42L56 14" stroke="d" stroke-width="7" stroke-linecap="round"/><path d="M14 46h72l-9 38a8 8 0 0 1-8 6H31a8 8 0 0 1-8-6z" fill="m"/>
    <rect x="8" y="38" width="84" height="13" rx="6" fill="a"/><path d="M37 60l3 20M50 60v20M63 60l-3 20" stroke="w" stroke-width="5" stroke-linecap="round"/>`,
  casa: `
    <path d="M20 44v38a8 8 0 0 0 8 8h44a8 8 0 0 0 8-8V44L50 18z" fill="m"/><path d="M10 50l40-36 40 36" fill="none" stroke="d" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>
    <path d="M40 90V66a10 10 0 0 1 20 0v24z" fill="a"/>`,
  celular: `
    <rect x="26" y="6" width="48" height="88" rx="11" fill="m"/><rect x="32" y="17" width="36" height="60" rx="4" fill="w"/>
    <circle cx="50" cy="85" r="4" fill="w"/><path d="M41 47l7 7 12-13" fill="none" stroke="a" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>`,
  coche: `
    <path d="M22 46l8-20a9 9 0 0 1 9-6h22a9 9 0 0 1 9 6l8 20z" fill="d"/><path d="M30 44l6-15h12v15zM52 44V29h12l6 15z" fill="w"/>
    <path d="M18 44h64a8 8 0 0 1 8 8v22H10V52a8 8 0 0 1 8-8z" fill="m"/><circle cx="25" cy="59" r="6" fill="a"/><circle cx="75" cy="59" r="6" fill="a"/>
    <rect x="16" y="72" width="16" height="14" rx="5" fill="d"/><rect x="68" y="72" width="16" height="14" rx="5" fill="d"/>`,
  control: `
    <path d="M30 28h40c16 0 22 26 22 42 0 12-14 16-22 6l-6-8H36l-6 8c-8 10-22 6-22-6 0-16 6-42 22-42z" fill="m"/>
    <path d="M32 40v16M24 48h16" stroke="w" stroke-width="6" stroke-linecap="round"/><circle cx="65" cy="53" r="5" fill="a"/><circle cx="75" cy="43" r="5" fill="a"/>`,
  corazon: `
    <path d="M50 88C20 66 8 52 8 34c0-24 32-30 42-8 10-22 42-16 42 8 0 18-12 32-42 54z" fill="m"/>
    <path d="M16 50h18l8-15 12 27 8-12h22" fill="none" stroke="w" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>`,
  cruz: `
    <path d="M36 10h28v26h26v28H64v26H36V64H10V36h26z" fill="m" stroke="m" stroke-width="6" stroke-linejoin="round"/>
    <path d="M50 34v32M34 50h32" stroke="a" stroke-width="8" stroke-linecap="round"/>`,
  flama: `
    <path d="M54 6c4 18 30 26 30 54a34 34 0 0 1-68 0c0-16 10-24 14-34 6 4 9 9 10 15C48 34 53 22 54 6z" fill="m"/>
    <path d="M52 46c2 12 14 14 14 27a16 16 0 0 1-32 0c0-12 14-14 18-27z" fill="a"/>`,
  flor: `
    <g fill="m"><circle cx="50" cy="24" r="17"/><circle cx="75" cy="42" r="17"/><circle cx="65" cy="71" r="17"/><circle cx="35" cy="71" r="17"/><circle cx="25" cy="42" r="17"/></g>
    <circle cx="50" cy="51" r="14" fill="a"/>`,
  gota: `
    <path d="M50 6C38 24 18 44 18 62a32 32 0 0 0 64 0C82 44 62 24 50 6z" fill="m"/>
    <path d="M32 62a18 18 0 0 0 18 18" fill="none" stroke="a" stroke-width="7" stroke-linecap="round"/>`,
  huella: `
    <path d="M50 46c14 0 28 16 28 29 0 15-16 13-28 13s-28 2-28-13c0-13 14-29 28-29z" fill="m"/>
    <g fill="a"><ellipse cx="36" cy="24" rx="9" ry="13"/><ellipse cx="64" cy="24" rx="9" ry="13"/><ellipse cx="15" cy="44" rx="8" ry="11"/><ellipse cx="85" cy="44" rx="8" ry="11"/></g>`,
  laptop: `
    <rect x="18" y="18" width="64" height="48" rx="7" fill="d"/><rect x="25" y="25" width="50" height="34" rx="3" fill="w"/>
    <path d="M6 70h88v4a10 10 0 0 1-10 10H16A10 10 0 0 1 6 74z" fill="m"/><path d="M34 50l10-12 9 8 12-13" fill="none" stroke="a" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>`,
  libro: `
    <path d="M50 24C38 14 22 14 8 18v62c14-4 30-4 42 6z" fill="m"/><path d="M50 24c12-10 28-10 42-6v62c-14-4-30-4-42 6z" fill="d"/>
    <path d="M18 34c8-1 15 0 22 4M18 48c8-1 15 0 22 4" stroke="w" stroke-width="5" stroke-linecap="round" fill="none"/><path d="M66 16v26l7-6 7 6V16z" fill="a"/>`,
  licuadora: `
    <path d="M28 12h44l-6 50H34z" fill="w" stroke="d" stroke-width="5" stroke-linejoin="round"/><path d="M32 34h36l-3 27H35z" fill="a"/>
    <rect x="24" y="6" width="52" height="9" rx="4" fill="d"/><path d="M32 64h36l7 22a6 6 0 0 1-6 8H31a6 6 0 0 1-6-8z" fill="m"/><circle cx="50" cy="79" r="6" fill="w"/>`,
  lampara: `
    <path d="M34 10h32l18 42H16z" fill="m"/><path d="M50 52v30" stroke="d" stroke-width="8"/><path d="M28 90a22 12 0 0 1 44 0z" fill="d"/>
    <path d="M70 54v14" stroke="a" stroke-width="5" stroke-linecap="round"/><circle cx="70" cy="72" r="4" fill="a"/>`,
  martillo: `
    <path d="M56 44L22 90a8 8 0 0 1-13-10l36-45z" fill="a"/><path d="M30 20c14-14 34-12 48 2l14 14-14 14-10-9-10 10-20-18 6-7c-5-4-10-5-14-6z" fill="m"/>`,
  pantalla: `
    <rect x="6" y="16" width="88" height="58" rx="9" fill="m"/><rect x="14" y="24" width="72" height="42" rx="4" fill="w"/>
    <path d="M43 34v22l19-11z" fill="a"/><path d="M34 86h32" stroke="d" stroke-width="8" stroke-linecap="round"/>`,
  pesa: `
    <rect x="30" y="43" width="40" height="14" fill="d"/><rect x="18" y="22" width="16" height="56" rx="7" fill="m"/><rect x="66" y="22" width="16" height="56" rx="7" fill="m"/>
    <rect x="6" y="34" width="12" height="32" rx="5" fill="a"/><rect x="82" y="34" width="12" height="32" rx="5" fill="a"/>`,
  playera: `
    <path d="M34 12L6 28l10 24 12-5v41h44V47l12 5 10-24-28-16c-4 12-28 12-32 0z" fill="m"/>
    <path d="M34 12c4 12 28 12 32 0" fill="none" stroke="d" stroke-width="5"/><path d="M28 62h44" stroke="a" stroke-width="8"/>`,
  rayo: `
    <path d="M58 4L18 56h26l-6 40 44-56H54z" fill="m" stroke="m" stroke-width="5" stroke-linejoin="round"/>
    <path d="M52 22L34 46" stroke="a" stroke-width="6" stroke-linecap="round"/>`,
  regalo: `
    <rect x="16" y="44" width="68" height="46" rx="6" fill="m"/><rect x="10" y="30" width="80" height="18" rx="5" fill="d"/><path d="M44 30h12v60H44z" fill="a"/>
    <path d="M50 29C40 4 20 10 26 22c3 7 14 7 24 7s21 0 24-7c6-12-14-18-24 7z" fill="none" stroke="a" stroke-width="6"/>`,
  reloj: `
    <path d="M34 6h32l4 22H30zM30 72h40l-4 22H34z" fill="d"/><circle cx="50" cy="50" r="30" fill="m"/><circle cx="50" cy="50" r="22" fill="w"/>
    <path d="M50 37v13l9 7" fill="none" stroke="a" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>`,
  sofa: `
    <path d="M20 44V30a12 12 0 0 1 12-12h36a12 12 0 0 1 12 12v14z" fill="d"/><path d="M6 50a10 10 0 0 1 20 0v12h48V50a10 10 0 0 1 20 0v26a6 6 0 0 1-6 6H12a6 6 0 0 1-6-6z" fill="m"/>
    <rect x="36" y="36" width="28" height="22" rx="6" fill="a"/><path d="M18 82v8M82 82v8" stroke="d" stroke-width="7" stroke-linecap="round"/>`,
  taco: `
    <path d="M14 62c0-46 72-46 72 0z" fill="a"/><g fill="d"><circle cx="26" cy="38" r="9"/><circle cx="42" cy="28" r="10"/><circle cx="60" cy="28" r="10"/><circle cx="75" cy="39" r="9"/></g>
    <path d="M6 74c0-52 88-52 88 0a6 6 0 0 1-6 6H12a6 6 0 0 1-6-6z" fill="m"/><g fill="w"><circle cx="34" cy="62" r="4"/><circle cx="54" cy="54" r="4"/><circle cx="70" cy="66" r="4"/></g>`,
  taza: `
    <path d="M74 46h6a13 13 0 0 1 0 26h-8" fill="none" stroke="d" stroke-width="7"/><path d="M14 40h62v28a20 20 0 0 1-20 20H34a20 20 0 0 1-20-20z" fill="m"/>
    <path d="M32 28c-6-8 6-10 0-18M48 28c-6-8 6-10 0-18" fill="none" stroke="a" stroke-width="6" stroke-linecap="round"/>`,
  tenis: `
    <path d="M6 36l14 4c8 2 12-4 14-12l10-4 26 28c6 5 22 4 24 16v8H6z" fill="m"/><path d="M4 74h92v4a8 8 0 0 1-8 8H12a8 8 0 0 1-8-8z" fill="d"/>
    <path d="M50 38l-8 6M58 46l-8 6M66 54l-8 6" stroke="w" stroke-width="5" stroke-linecap="round"/><path d="M10 58c14 6 28 6 40 6" fill="none" stroke="a" stroke-width="6" stroke-linecap="round"/>`,
  tienda: `
    <path d="M16 44h68v40a6 6 0 0 1-6 6H22a6 6 0 0 1-6-6z" fill="m"/><path d="M16 12h68l10 28a11 11 0 0 1-22 2 11 11 0 0 1-22 0 11 11 0 0 1-22 0 11 11 0 0 1-22-2z" fill="d"/>
    <rect x="26" y="58" width="22" height="18" rx="3" fill="w"/><path d="M56 90V60h18v30z" fill="a"/>`,
  trompo: `
    <path d="M50 96L14 44c-6-14 14-20 36-20s42 6 36 20z" fill="m"/><path d="M16 46c14 8 54 8 68 0M30 66c10 5 30 5 40 0" fill="none" stroke="a" stroke-width="6"/><rect x="44" y="6" width="12" height="20" rx="5" fill="d"/>`,
};

/**
 * The names of the drawings, taken from the keys above, so a new drawing extends the type and a
 * removed one turns its uses into type errors. Each value is a fragment without an enclosing `svg`
 * element. The letters for colours are complete attribute values, as in `fill="m"`. The same
 * letters are also commands within path data, as in "M14 42a52 52", so replacing colours has to be
 * limited to the quoted values. Later shapes cover earlier ones: in "celular", the screen in "w"
 * must follow the body in "m" to be visible.
 */
export type Motif = keyof typeof motifs;
