/*
 * Lets a learner choose a category and an issue type, describe the problem and submit it.
 * `TicketForm` owns the sending state through `useTicket`, and `FormFrame` passes it the loaded
 * categories for `Form`. `Form` holds the input and passes it to `submit`, while `Choices` only
 * displays the choice and reports changes. The text is also written to `ticketDraft` on each
 * change, so a reopened form starts with it.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { BottomScreenActionBar } from "@/ui-mobile/cards";
import { PageScroll } from "@/ui-mobile/column";
import { CheckBox, Radio, RadioGroup, TextField } from "@/ui-mobile/fields";
import { Loading } from "@/ui-mobile/loading";
import { Button, Text } from "@/ui-mobile/text";
import { ticketDraft } from "../drafts";
import type { SourceDetails, SupportType } from "../models";
import { useLegacySupport } from "../useLegacySupport";
import { type Choice, chooseType, offeredSubTypes, offeredTypes } from "./choices";
import { FormFrame } from "./FormFrame";
import { TicketStatus } from "./TicketStatus";
import { useTicket } from "./useTicket";

export interface TicketFormProps {
  close: () => void;
  /** Context that is sent with the ticket. Its `supportType` preselects the category. */
  srcDetails?: SourceDetails;
}

interface ChoicesProps {
  types: SupportType[];
  /** Whether the page that opened the form has preselected the category. */
  isGiven: boolean;
  choice: Choice;
  onChoice: (choice: Choice) => void;
}

/** Shows the categories first, then the issue types of the chosen category. */
function Choices({ types, isGiven, choice, onChoice }: ChoicesProps) {
  const isLegacy = useLegacySupport();
  const { t } = useTranslation("support");
  const { type, subType } = choice;
  // Empty without a category, and also if all its issue types are hidden. In both cases the list
  // of categories is shown below.
  const offered = type ? offeredSubTypes(type.subTypes, isLegacy) : [];
  if (type && offered.length)
    return (
      <View>
        <View style={styles.category}>
          <Text category="s2" style={styles.name}>
            {type.supportName.trim()}
          </Text>
          {!isGiven && (
            <Button
              appearance="ghost"
              size="small"
              text={t("common:change").toUpperCase()}
              onPress={() => onChoice({})}
            />
          )}
        </View>
        <RadioGroup
          key={type.supportType}
          selectedIndex={subType ? offered.indexOf(subType) : -1}
          onChange={(index) => onChoice({ type, subType: offered[index] })}
        >
          {offered.map(({ id, subTypeName }) => (
            <Radio key={id} style={styles.choice}>
              {subTypeName.trim()}
            </Radio>
          ))}
        </RadioGroup>
      </View>
    );
  // If the chosen category has no visible issue types, the list of categories stays visible.
  const categories = offeredTypes(types, isLegacy);
  // `chooseType` also picks the issue type if the category has just one. A category whose single
  // issue type is hidden thus stays selected in this list and can be submitted.
  return (
    <RadioGroup
      selectedIndex={type ? categories.indexOf(type) : -1}
      onChange={(index) => onChoice(chooseType(categories[index]))}
    >
      {categories.map(({ supportType, supportName }) => (
        <Radio key={supportType} style={styles.choice}>
          {supportName.trim()}
        </Radio>
      ))}
    </RadioGroup>
  );
}

interface FormProps extends TicketFormProps {
  types: SupportType[];
  /**
   * Comes from the parent, so the sending state doesn't depend on whether `FormFrame` is showing
   * this form.
   */
  ticket: ReturnType<typeof useTicket>;
}

function Form({ types, ticket, srcDetails }: FormProps) {
  const { t } = useTranslation("support");
  const [chosen, setChosen] = useState<Choice>();
  // Without `srcDetails`, or with a type that the school doesn't have, nothing is found and the
  // learner starts with the list of categories.
  const given = types.find(({ supportType }) => supportType === srcDetails?.supportType);
  // The learner's own choice wins over the preselected one. Until there is one, the choice is
  // derived from `given` on each render, so it needs no effect to copy it into the state.
  const choice = chosen ?? chooseType(given);
  // The function itself is passed, so React reads the storage once, on the first render. The field
  // takes this value as its default and then manages its own text, so `first` must not follow
  // later changes.
  const [first] = useState(ticketDraft.read);
  const [text, setText] = useState(first);
  // Unlike the text, the consent isn't stored, so it has to be given again whenever the form is
  // opened.
  const [isAcknowledged, setAcknowledged] = useState(false);
  const { isSending, isSent, refusal, submit, forgetRefusal } = ticket;
  // Includes the time between a successful sending and the closing of the form, so the same ticket
  // can't be submitted twice in that pause.
  const isBusy = isSending || isSent;
  // Wraps a setter so that every input follows the same rules: changes are ignored while busy, and
  // a change removes the message about the previous attempt. The comma in `<Value,>` keeps the
  // parser from reading it as a JSX tag.
  const change =
    <Value,>(set: (value: Value) => void) =>
    (value: Value) => {
      // The radio groups aren't disabled while sending, so this line is what keeps their selection
      // unchanged.
      if (isBusy) return;
      forgetRefusal();
      set(value);
    };
  return (
    <>
      <PageScroll column="form" keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <Text category="s1">{t("helpUsKnowIssue")}</Text>
        <Choices types={types} isGiven={Boolean(given)} choice={choice} onChoice={change(setChosen)} />
        <TextField
          multiline
          size="large"
          numberOfLines={4}
          textAlignVertical="top"
          placeholder={t("pleaseExplain")}
          disabled={isBusy}
          defaultValue={first}
          onChangeCallback={change((next: string) => {
            // The state feeds the submit button, and the draft survives the form. An emptied field
            // removes the stored draft instead of storing an empty text.
            setText(next);
            ticketDraft.keep(next);
          })}
        />
      </PageScroll>
      <BottomScreenActionBar stacked>
        <TicketStatus {...{ isSending, isSent, refusal }} />
        <CheckBox checked={isAcknowledged} disabled={isBusy} onChange={change(setAcknowledged)}>
          {t("termsCondition")}
        </CheckBox>
        <Button
          text={isSending ? "" : t("account:submit").toUpperCase()}
          accessoryLeft={isSending ? () => <Loading size="tiny" status="basic" /> : undefined}
          disabled={isBusy || !choice.subType}
          onPress={() => submit({ ...choice, text, isAcknowledged })}
        />
      </BottomScreenActionBar>
    </>
  );
}

/** Form for a support ticket. The text is kept until the school has received the ticket. */
export function TicketForm(props: TicketFormProps) {
  const { t } = useTranslation("support");
  // Called outside the function given to `FormFrame`, because hooks must run on every render and
  // that function runs only once the categories are there.
  const ticket = useTicket(props.close, props.srcDetails);
  return (
    <FormFrame title={t("raiseATicket")} close={props.close}>
      {(types) => <Form {...props} types={types} ticket={ticket} />}
    </FormFrame>
  );
}

const styles = StyleSheet.create({
  form: { padding: 16, gap: 16 },
  category: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  name: { flexShrink: 1 },
  choice: { marginVertical: 8 },
});
