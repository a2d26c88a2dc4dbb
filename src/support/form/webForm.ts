import { buildValues } from "@/platform/build";
import { escapeHtml, scriptValue } from "@/ui-mobile/html-view";

const REGION = "na1";
/** Delay in milliseconds before the form closes, so that the learner can read its thank-you message. */
const TIME_TO_READ = 1500;
const darkText = "rgba(0,0,0,0.9)";

export const webFormStyle = (linkColor: string, isDarkMode: boolean) => `<style>
html, body { overflow-x: hidden; overflow-y: auto; }
a { color: ${linkColor}; }
p, h1, h2, h3, h4, h5, h6, ul, ol, li, div { color: ${isDarkMode ? "rgba(255,255,255,0.9)" : darkText}; }
#supportForm, #supportForm * { color: ${darkText}; }
#hs-form-iframe-0 { max-height: 100vh; }
</style>`;

/** Starts the form. This does nothing until the script of the form service has loaded. */
export const startWebForm = "if (window.startSupportForm) window.startSupportForm(); true;";

/**
 * HTML page with the school's form for technical issues, prefilled with the given values. If the form service can't be
 * loaded, the page shows the `failure` text.
 */
export const webFormPage = (values: Record<string, string>, failure: string) => `
<script src="${escapeHtml(buildValues.SUPPORT_FORM_SCRIPT_URL)}"></script>
<script>
(function () {
  var values = ${scriptValue(values)};
  var hasBegun = false;
  function fill() {
    var frame = document.getElementById("hs-form-iframe-0");
    var page = (frame && frame.contentDocument) || document;
    Object.keys(values).forEach(function (name) {
      var field = page.getElementsByName(name)[0];
      if (!field) return;
      field.value = values[name];
      field.dispatchEvent(new Event("input", { bubbles: true }));
      field.dispatchEvent(new Event("change", { bubbles: true }));
    });
  }
  window.startSupportForm = function () {
    if (hasBegun) return;
    document.getElementById("supportForm").textContent = window.hbspt ? "" : ${scriptValue(failure)};
    if (!window.hbspt) return;
    hasBegun = true;
    window.addEventListener("message", function (event) {
      var data = event.data || {};
      if (data.type === "hsFormCallback" && data.eventName === "onFormReady") fill();
    });
    window.hbspt.forms.create({
      region: ${scriptValue(REGION)},
      portalId: ${scriptValue(buildValues.SUPPORT_FORM_PORTAL_ID)},
      formId: ${scriptValue(buildValues.SUPPORT_FORM_ID)},
      target: "#supportForm",
      onFormReady: fill,
      onFormSubmitted: function () {
        setTimeout(function () {
          WebViewBridge.send(JSON.stringify({ hubspotFromSubmitSuccess: 200 }));
        }, ${TIME_TO_READ});
      }
    });
  };
})();
</script>
<div style="padding: 20px"><div id="supportForm" style="background: white"></div></div>`;
