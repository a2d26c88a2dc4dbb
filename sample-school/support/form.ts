/*
 * Imitates an external form service. The first route returns a browser script that draws a form
 * into the page's target element and calls `onFormReady`. Submitting posts the fields to a path
 * below the script's own address, where the second route stores them, and `onFormSubmitted`
 * follows once that request is answered.
 */
import { type Call, open } from "../kernel/routes";

/**
 * These become the names of the inputs, and so the keys of each stored form.
 */
const fields = ["TICKET.s3_log_link", "email", "0-2/domain", "issue"];

/** Simulates the script of an external service that shows the school's support form. */
const script = ({ settings }: Call) => `window.hbspt = { forms: { create: function (form) {
  var element = document.createElement("form");
  ${JSON.stringify(fields)}.forEach(function (name) {
    var field = document.createElement("input");
    field.name = name;
    field.setAttribute("aria-label", name);
    field.style.cssText = "display:block;width:100%;margin:8px 0;padding:8px;box-sizing:border-box";
    element.appendChild(field);
  });
  var button = document.createElement("button");
  button.textContent = "Submit";
  element.appendChild(button);
  element.onsubmit = function (event) {
    event.preventDefault();
    var sent = Object.fromEntries(new FormData(element));
    fetch(${JSON.stringify(settings.SUPPORT_FORM_SCRIPT_URL)} + "/" + form.portalId + "/" + form.formId, {
      method: "POST", body: JSON.stringify(sent)
    }).then(function () {
      element.textContent = "Thank you.";
      form.onFormSubmitted();
    });
  };
  document.querySelector(form.target).appendChild(element);
  form.onFormReady();
} } };`;

export const formRoutes = [
  open("forms", "GET", "/embed/v2.js", (call) => ({
    status: 200,
    type: "text/javascript; charset=utf-8",
    body: script(call),
  })),
  open("forms", "POST", "/embed/v2.js/*", ({ school, raw }) => {
    // Text that is not JSON throws here, before anything is stored. The portal and form ids in the
    // path are ignored.
    school.tickets.forms.push(JSON.parse(String(raw)));
    return { status: 200, type: "text/plain", body: "" };
  }),
];
