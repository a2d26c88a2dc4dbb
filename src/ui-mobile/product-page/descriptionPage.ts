const darkColours = "body{color:#FFFFFF}a{color:#428bca}";

/** The school's own text about a product, as a page that a phone can read. */
export const getWebViewCourseDescription = (html: string | null | undefined, isDarkMode: boolean): string =>
  `<html><head><meta name="viewport" content="width=device-width, initial-scale=1"><style>
*{font-family:system-ui;line-height:1.7}
::-webkit-scrollbar{display:none!important}
p,mark,span,li{font-size:16px;font-weight:430;-webkit-user-select:none;user-select:none}
pre{color:#333;padding:10px 20px;background:#f5f5f5;border:2px solid #ccc;border-radius:10px;overflow:auto}
body,html{margin:0!important;padding:0 16px!important}
h1{font-size:35px}h2{font-size:32px}h3{font-size:29px}h4{font-size:26px}h5{font-size:23px}h6{font-size:20px}
img,video,iframe{max-width:100%}${isDarkMode ? darkColours : ""}
</style></head><body><p>${html ?? ""}</p></body></html>`;
