import { pictureStyle, readableScript } from "@/ui-mobile/html-view";

/** `zoom` halves every size on the page, so the sizes below are twice as large as they appear. */
const style = `
html{zoom:.5}
body,table{font-size:32px}
*{font-family:system-ui;line-height:1.7}
::-webkit-scrollbar{display:none!important}
p,mark,span{font-size:32px!important;line-height:1.7;padding:10px 0;font-weight:430;user-select:none;-webkit-user-select:none}
li{font-size:32px;line-height:1.7;font-weight:430;user-select:none;-webkit-user-select:none}
pre{font-size:32px;line-height:1.7;color:#333;padding:10px 20px;background:#f5f5f5;border:4px solid #ccc;border-radius:20px;overflow:auto}
body,html{margin:0!important;padding:0 16px!important;user-select:none;-webkit-user-select:none}
body{max-width:1376px;margin:0 auto!important}
h1{font-size:70px}h2{font-size:64px}h3{font-size:58px}h4{font-size:52px}h5{font-size:46px}h6{font-size:40px}
video,iframe{max-width:100%}
${pictureStyle}`;

const darkColours = "body,html{color:#FFFFFF}a{color:#428bca}";

/** Turns the school's HTML description of a product into a page that is readable on a phone. */
export const getWebViewCourseDescription = (html: string | null | undefined, isDarkMode: boolean): string =>
  `<html><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1"><style>${style}
${isDarkMode ? darkColours : ""}</style></head><body><p>${html ?? ""}</p><script>${readableScript}</script></body></html>`;
