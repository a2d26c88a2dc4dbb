import type { Ref } from "react";
import type { IconName } from "@/assets";
import {
  type ChoiceHandle,
  Select as ControlSelect,
  type SelectProps as ControlSelectProps,
  SelectItem,
} from "@/ui-mobile/controls";
import type { StatusInput } from "@/ui-mobile/text";
import { Caption } from "./Caption";
import { useDefault, useFieldHandle, useHeld, useLatest, type ValueHandle } from "./held";
import { useFieldFrame } from "./useFieldFrame";

export interface SelectOption {
  /** Id of the item. */
  key: string | number;
  /** Text of the item in the open list. */
  label: string;
  /** Text of the closed select while this item is selected. */
  value: string;
}

/** The selected row. Its key is used to find the row again when the items change. */
interface Choice {
  row: number;
  key: SelectOption["key"];
}

type Items = readonly SelectOption[];

/** Several items can have the same key. The last of them is selected. */
function choiceOf(items: Items, key: unknown): Choice | undefined {
  const row = items.findLastIndex((item) => item.key === key);
  return row < 0 ? undefined : { row, key: items[row].key };
}

const present = (items: Items, choice: Choice | undefined): Choice | undefined =>
  choice && items[choice.row]?.key !== choice.key ? choiceOf(items, choice.key) : choice;

export type SelectHandle<Item> = ChoiceHandle & ValueHandle<Item | undefined, number>;

type PassedOn = "size" | "accessoryLeft" | "accessoryRight" | "disabled" | "multiSelect" | "placeholder";

export interface SelectProps<Item extends SelectOption> extends Pick<ControlSelectProps, PassedOn | "style"> {
  items: readonly Item[];
  onChange: (item: Item, row: number) => void;
  /** Key of the selected item. The selection changes whenever this key changes. */
  defaultValue?: SelectOption["key"];
  selectLabel?: string;
  isRequired?: boolean;
  caption?: string;
  captionIconName?: IconName;
  status?: StatusInput;
  ref?: Ref<SelectHandle<Item>>;
}

/** A select field. It keeps its own value, which a form reads through `ref`. */
export function Select<Item extends SelectOption>(props: SelectProps<Item>) {
  const { items, onChange, defaultValue = "", selectLabel, isRequired, caption, captionIconName } = props;
  const { status = "basic", size, accessoryLeft, accessoryRight, disabled, multiSelect, placeholder } = props;
  const held = useHeld(choiceOf(items, defaultValue));
  const latest = useLatest(items);
  useDefault(defaultValue, () => held.set(choiceOf(items, defaultValue)));
  const choose = (row: number) => held.set(latest.current[row] && { row, key: latest.current[row].key });
  const itemOf = (choice: Choice | undefined) => {
    const current = present(latest.current, choice);
    return current && latest.current[current.row];
  };
  const control = useFieldHandle<ChoiceHandle, ValueHandle<Item | undefined, number>>(props.ref, (kit) => ({
    getValue: () => itemOf(held.get()),
    setValue: choose,
    removeAll: () => {
      kit.current?.clear();
      held.set(undefined);
    },
  }));
  const shown = itemOf(held.value)?.value;
  return (
    <ControlSelect
      {...{ size, accessoryLeft, accessoryRight, disabled, multiSelect, placeholder }}
      {...(shown && { accessibilityLabel: shown })}
      ref={control}
      label={selectLabel && `${selectLabel}${isRequired ? "*" : ""}`}
      value={shown}
      status={status}
      style={[useFieldFrame(), props.style]}
      caption={
        caption || captionIconName ? (
          <Caption {...{ caption, captionIconName, status, width: "60%" }} />
        ) : undefined
      }
      selectedIndex={present(items, held.value)?.row}
      onSelect={(row) => {
        choose(row);
        onChange(items[row], row);
      }}
    >
      {items.map((item, row) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: several items may share a key
        <SelectItem key={`${item.key}-${row}`} title={item.label} />
      ))}
    </ControlSelect>
  );
}
